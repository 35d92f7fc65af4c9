// One light as a quad in half its colour.
// A blocker: place and radius of a thing that stands near, in light radii from the light.
// Blockers are most of the cost, so there is one build of this for each number of them.
#ifndef COUNT
#define COUNT 6
#endif
uniform vec4 blocker0; uniform vec4 blocker1; uniform vec4 blocker2; uniform vec4 blocker3; uniform vec4 blocker4; uniform vec4 blocker5;

float passes(vec2 d, vec4 blocker)
{
    float along = clamp(dot(blocker.xy, d) / max(dot(d, d), 0.0001), 0.0, 1.0);
    float soft = 0.03 + 0.22 * (1.0 - along) * length(d);
    return smoothstep(blocker.z - soft, blocker.z + soft, length(d * along - blocker.xy));
}

void main()
{
    vec2 d = uv * 2.0 - 1.0;
    float f = max(1.0 - dot(d, d), 0.0);
    f *= f;
    if (COUNT > 0) f *= passes(d, blocker0);
    if (COUNT > 1) f *= passes(d, blocker1);
    if (COUNT > 2) f *= passes(d, blocker2);
    if (COUNT > 3) f *= passes(d, blocker3);
    if (COUNT > 4) f *= passes(d, blocker4);
    if (COUNT > 5) f *= passes(d, blocker5);
    gl_FragColor = vec4(color.rgb * f, 1.0);
}
