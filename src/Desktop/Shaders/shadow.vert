layout(location = 0) in vec3 position;
layout(location = 6) in float bone;
uniform mat4 place;
uniform mat4 seen;
uniform mat4 bones[16];

void main()
{
    gl_Position = vec4(position, 1.0) * bones[int(bone)] * place * seen;
}
