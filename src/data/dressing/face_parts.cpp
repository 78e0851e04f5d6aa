#include "character/dressing/face_ids.h"
#include "data/dressing/face_part_columns.h"
#include "data/dressing/loader.h"

using namespace _Dressing;

void load_face_parts() {
    load_parts(eyes_form, count_of<Face_Eyes_Ids>, face_Eyess);
    load_parts(eyes_plus_form, count_of<Face_Eyes_Plus_Ids>, face_Eyes_Pluss);
    load_parts(eyes_parts_form, count_of<Face_Eyes_Parts_Ids>, face_Eyes_Partss);
    load_parts(brow_form, count_of<Face_Brow_Ids>, face_Brows);
    load_parts(nose_form, count_of<Face_Nose_Ids>, face_Noses);
    load_parts(plus_form, count_of<Face_Plus_Ids>, face_Face_Pluss);
    load_parts(beard_form, count_of<Face_Beard_Ids>, face_Beards);
    load_parts(mouth_form, count_of<Face_Mouth_Ids>, face_Mouths);
    load_parts(head_parts_form, count_of<Face_Head_Parts_Ids>, face_Head_Partss);
}
