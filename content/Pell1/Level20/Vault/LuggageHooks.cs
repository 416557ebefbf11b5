/*
 * Takes three luggage tags, one for each hook, and wakes the ticket gate when they hang.
 * AtLuggageHooks makes a drop step for each tag and a last one that follows by itself, while
 * LuggageHooks models the wall and the tags and tells where a tag may be dropped. The order
 * octopus, bird, gorilla ties the items, pictures and places together by index, so it has to be
 * the same in all the lists.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>Eight arms, two wings, one night-light: who has been brought through here?</summary>
    private ZoomShot AtLuggageHooks(ZoomShot gate)
    {
        // Hidden until the curtain has risen; the last step of AtIronCurtain shows it.
        var hooks = ZoomShot(42, vault.Area("luggage hooks", VaultRoom.HooksAt).Hidden(), LuggageHooks.Ground);
        var hung = vault.Area("luggage on its hooks", VaultRoom.HooksAt).Says(Line(60)).Hidden();
        var hang = StepsIn(28, hooks);
        Thing[] tags = [.. LuggageHooks.Tags.Select(look => hooks.Part(look).Hidden())];
        vault.FromAfar(1311, 335, width: 268, tags);
        foreach (var (i, tag) in new[] { OctopusTag, BirdTag, GorillaTag }.Index())
        {
            var hangs = tags[i];
            // The tag starts 26 above its hook and drops onto it within 0.3 seconds. The script is
            // told once for each tag, three times in all.
            hang.Drop(tag, LuggageHooks.PlaceOf(i)).Says(Line(59)).Refuses(Line(71), OctopusTag, BirdTag, GorillaTag).Sounds(VaultSounds.TagHangs)
                .Plays(0.9f, clip => clip.Appear(hangs, 0, 0.15f).Shift(hangs, 0, 26, 0, 0).Shift(hangs, 0, 0, 0, 0.3f, BrindleCove.Engine.Ease.InQuad)).Started.Calls(script.HangTag);
        }
        hang.Automatic().Sounds(VaultSounds.Bell).Hides(hooks).Shows(gate, hung).ThenCloses(1.5f).Started.Says(Line(60));
        return hooks;
    }
}

/// <summary>A hook for each of three, with a picture for whoever can't read.</summary>
internal sealed class LuggageHooks() : VaultView(1442, 470, Centimetre, above: 3, far: 220)
{
    /// <summary>
    /// Between has to equal the distance of the hooks in VaultClay.Hooks, which is 33 there too, or
    /// the tags hang beside them.
    /// </summary>
    private const float Centimetre = 10.4f, Y = -12, Between = 33;

    private static readonly string[] Whose = ["octopus", "bird", "gorilla"];

    private static readonly LuggageHooks View = new();
    public static Painting Ground { get; } = View.Background("luggage-hooks");
    public static Painting[] Tags { get; } = [.. Whose.Select(who => View.Part($"tag-of-the-{who}-hangs"))];

    /// <summary>In pixels of the close-up: a hook with the picture above it.</summary>
    public static SKRectI PlaceOf(int hook) => SKRectI.Create((int)(CloseUp.Width / 2 + (hook - 1) * Between * Centimetre) - 165, 120, 330, 600);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var row = 0; row < 2; row++)
                for (var i = 0; i < 3; i++)
                {
                    c.Block(new(new(108, 102, 146), Grain.Metal, 1, 0.5f), new(i * 62 - 62, row * 62 - 31, -10), new(61, 61, 6), 1);
                    foreach (var side in AnimalParts.Sides)
                        c.Ball(VaultClay.Steel, new(i * 62 - 62 + side * 26, row * 62 - 31 - 26, -7), 1.4f);
                }
        });
        set.Put(VaultClay.Hooks, 0, Y, -2);
        foreach (var (i, look) in new[] { RadioFinds.OctopusTag, RadioFinds.BirdTag, new Sculpture(c =>
        {
            // The gorilla's tag is lowered by 23 in its own space, so that it can share the height
            // of the other two below.
            using (c.At(0, 23, 0))
                c.Put(LuggageTags.Gorilla);
        }) }.Index())
            set.Apart($"tag-of-the-{Whose[i]}-hangs", look, (i - 1) * Between, Y + 8, 9, i * 5 - 6, 0, i * 3 - 3, 1.1f);
    }
}
