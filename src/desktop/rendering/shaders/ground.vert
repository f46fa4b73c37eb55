layout(location = 0) in vec3 corner;
layout(location = 1) in vec4 cornerNormal;
layout(location = 2) in vec4 cornerPaint;
layout(location = 3) in vec4 place;
layout(location = 4) in vec4 turnAndSway;

out vec3 ambient, sunlight, lightPlace;

void main() {
    vec2 turn = turnAndSway.xy;
    vec3 position = placed(corner, place, turn);
    vec3 normal = turned(cornerNormal.xyz / 127., turn * inversesqrt(dot(turn, turn)));
    vec3 paint = cornerPaint.rgb * place.w;
    ambient = paint * indirectLight(normal);
    sunlight = paint * sunColor * max(dot(normal, toSun), 0.);
    gl_Position = worldToPicture * vec4(position, 1.);
    lightPlace = vec3(onLitSquare(position), hazeAt(gl_Position.w));
}
