// All that the lens does at rest, as a factor for the finished scene. lens, tint and extent: as in Lens.
uniform vec4 lens;
uniform vec4 tint;
uniform vec4 extent;

void main()
{
    vec2 d = (uv - 0.5) * extent.xy;
    gl_FragColor = vec4(tint.rgb * lens.w * (1.0 - lens.y * dot(d, d)), 1.0);
}
