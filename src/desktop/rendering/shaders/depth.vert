layout(location = 0) in vec3 corner;
layout(location = 3) in vec4 place;
layout(location = 4) in vec4 turnAndSway;

void main() {
    gl_Position = worldToPicture * vec4(placed(corner, place, turnAndSway.xy), 1.);
}
