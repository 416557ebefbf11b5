using System.Reflection;
using BrindleCove.Content.Baking;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>All sounds of the kit and of the levels, for those who want to look through them. Scenes name the ones they use.</summary>
public static class Sounds
{
    public static IReadOnlyList<SoundRecipe> All { get; } =
    [
        .. ContentTypes.All.SelectMany(In),
        .. Voices.All.SelectMany(voice => voice.Notes),
    ];

    /// <summary>Those that a class describes.</summary>
    public static IEnumerable<SoundRecipe> In(Type type) => type.GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => field.FieldType.IsAssignableTo(typeof(SoundRecipe))).Select(field => (SoundRecipe)field.GetValue(null)!);

    /// <summary>Those with these names, or all without a name.</summary>
    public static IReadOnlyList<SoundRecipe> Named(IReadOnlyCollection<string> names)
    {
        var unknown = names.Except(All.Select(sound => sound.Name)).ToList();
        if (unknown.Count > 0)
            throw new BakeException($"There is no sound called '{unknown[0]}'. There are: {string.Join(", ", All.Select(sound => sound.Name))}.");
        return [.. All.Where(sound => names.Count == 0 || names.Contains(sound.Name))];
    }
}
