#pragma once

// The magnetic sensor of a device that has one (`ability().compass`). It is only read while it is on.
struct Compass_Sensor {
    bool on = false;
    float heading = 0;  // degrees, clockwise from north
};
inline Compass_Sensor compass_sensor;
