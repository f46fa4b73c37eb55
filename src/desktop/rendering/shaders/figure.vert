layout(location = 0) in vec3 corner;
layout(location = 1) in vec4 cornerNormal;   // w: the limb
layout(location = 2) in vec4 cornerPaint;    // a: the dye
layout(location = 3) in vec4 place;          // w: scale
layout(location = 4) in vec4 turnLiftSpread;
layout(location = 5) in vec4 legs;           // sine and cosine, left and right
layout(location = 6) in vec4 arms;
layout(location = 7) in vec4 skin;
layout(location = 8) in vec4 top;
layout(location = 9) in vec4 bottom;
layout(location = 10) in vec4 hair;

uniform sampler2D groundLight;

out vec3 light;

// The same limbs and joints as in FigureInstance.
const float head = 1., leftLeg = 2., leftArm = 4.;
const float neckHeight = 1.4, hipHeight = .78, shoulderHeight = 1.3, shoulderWidth = .34, headTilt = .4;

vec3 swung(vec3 v, vec2 angle) {
    return vec3(v.x, angle.y * v.y - angle.x * v.z, angle.x * v.y + angle.y * v.z);
}

vec3 dye(float number) {
    return number < .5 ? skin.rgb : number < 1.5 ? top.rgb : number < 2.5 ? bottom.rgb : number < 3.5 ? hair.rgb : vec3(1.);
}

void main() {
    float limb = cornerNormal.w, spread = turnLiftSpread.w, roll = 0.;
    float side = limb == leftLeg || limb == leftArm ? 1. : -1.;
    vec3 joint = vec3(0.);
    vec2 angle = vec2(0., 1.);
    if (limb == head) { joint.y = neckHeight; roll = spread * headTilt; }
    if (limb >= leftLeg) { joint.y = hipHeight; angle = side > 0. ? legs.xy : legs.zw; }
    if (limb >= leftArm) { joint = vec3(shoulderWidth * side, shoulderHeight, 0.); angle = side > 0. ? arms.xy : arms.zw; roll = spread * side; }

    vec3 position = swung(corner - joint, angle);
    position.xy += vec2(-roll * position.y, roll * position.x);
    position += joint;
    position.y += turnLiftSpread.z;
    position = turned(position, turnLiftSpread.xy) * place.w + place.xyz;
    vec3 normal = turned(swung(cornerNormal.xyz / 127., angle), turnLiftSpread.xy);

    // One look-up at the feet shades the whole person.
    vec3 atFeet = textureLod(groundLight, onLitSquare(place.xyz), 0.).rgb;
    float facing = max(dot(normal, toSun) * .85 + .15, 0.);
    vec3 paint = cornerPaint.rgb * dye(cornerPaint.a * 255.);
    vec3 sky = indirectLight(normal);
    light = sky * (.86 + .14 * min(corner.y, 1.)) + sunColor * facing * atFeet.r;
    light = paint * mix(light, lamplight * (.8 + .2 * normal.y), (1. - atFeet.b) * lamps);
    gl_Position = worldToPicture * vec4(position, 1.);
    light = mix(light, hazeColor, clamp(hazeAt(gl_Position.w), 0., haze.z));
}
