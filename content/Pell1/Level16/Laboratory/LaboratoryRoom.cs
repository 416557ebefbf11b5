using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>A ship's cabin full of glass necks.</summary>
internal static class LaboratoryRoom
{
    public static Painting Ground { get; } = Blank.Room("laboratory");
}
