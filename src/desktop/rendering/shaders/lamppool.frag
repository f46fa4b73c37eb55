#version 330

// Takes what no lamp reaches away from the ground below one.
in vec2 at;
out vec4 color;

uniform vec3 pool;       // its middle, and one over its reach, as parts of the map

void main() {
    vec2 distance = (at - pool.xy) * pool.z;
    float near = max(1. - dot(distance, distance), 0.);
    color = vec4(1., 1., 1. - near * near, 1.);
}
