// What is locked: brightness without colour.
uniform sampler2D sheet;

void main()
{
    vec4 c = texture2D(sheet, uv) * color;
    gl_FragColor = vec4(vec3(dot(c.rgb, vec3(0.3, 0.59, 0.11))), c.a);
}
