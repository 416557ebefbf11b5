using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>One huge round boiler, like a teapot for giants.</summary>
internal static class BoilerHutRoom
{
    public static Painting Ground { get; } = Blank.Room("boiler-hut");
}
