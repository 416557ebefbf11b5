using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtWoodpile()
    {
        var far = front.Part(IceFrontRoom.CoatOfIce);
        var pile = ZoomShot(4, front.Area("woodpile", 1262, 656, 290, 152), FrozenWood.Ground);
        var wood = pile.Collectable(WetWood, FrozenWood.WetWood).Hidden();
        wood.Taken.Says(Line(7));
        var splinters = pile.Part(FrozenWood.Splinters).Hidden();
        var ice = pile.Part(FrozenWood.Ice);
        pile.Greets(Line(6), of: ice);
        StepsIn(4, pile).Drop(IcePick, ice).Says(Line(6)).Refuses(Line(57), Scraper).Sounds(HouseSounds.GlassClink)
            .Plays(1.3f, clip => clip.Shift(ice, 5, 0, 0, 0.08f).Shift(ice, -5, 0, 0.08f, 0.16f).Shift(ice, 0, 0, 0.16f, 0.24f).At(0.6f, Sound(StationSounds.IceBreaks).Play).Shift(ice, 6, 0, 0.6f, 0.66f)
                .Show(splinters, 0.66f).Vanish(ice, 0.66f, 0.8f).Appear(wood, 0.7f, 0.9f)).Hides(far);
    }
}

/// <summary>Logs behind clear ice, with one white crack.</summary>
internal sealed class FrozenWood() : IceView(1410, 800, centimetre: 7.6f, above: 14, far: 230)
{
    private const float Ground0 = 27;

    private static readonly FrozenWood View = new();
    public static Painting Ground { get; } = View.Background("frozen-wood");
    public static Painting Ice { get; } = View.Part("ice-over-the-wood");
    public static Painting Splinters { get; } = View.Part("splinters-of-ice");
    public static Painting WetWood { get; } = View.Part("three-wet-logs");

    protected override void Build(Set set)
    {
        Snow(set, Ground0, 300, 180, -10);
        set.Put(IceClay.Woodpile, 0, Ground0, -10);
        set.Put(Finds.Saw, -80, Ground0, 14, 30, -20, scale: 1.3f);
        set.Apart("three-wet-logs", HutFinds.WetWood, 4, Ground0, 34, -16, scale: 1.1f);
        set.Apart("splinters-of-ice", new(c =>
        {
            for (var i = 0; i < 16; i++)
                using (c.At(i * 37 % 120 - 60, -2, 30 + i * 23 % 34, i * 41, i * 29 % 50, i * 53 % 60))
                    c.Block(new(new(176, 218, 246), Grain.None, 1, 0, 0.9f) { Clear = 0.3f }, default, new(7 + i % 4 * 3, 3 + i % 3 * 2, 6), 0.6f);
        }), 0, Ground0, 0);
        set.Apart("ice-over-the-wood", new(c =>
        {
            c.Put(IceClay.CoatOfIce);
            Material crack = new(new(240, 248, 255), Grain.None) { Glow = 0.2f };
            c.Rod(crack, 0.6f, 0.3f, 0, new(-18, -56, 32), new(-12, -42, 33), new(-17, -34, 33), new(-8, -22, 33), new(-12, -10, 33));
            c.Rod(crack, 0.5f, 0.2f, 0, new(-12, -42, 33), new(0, -36, 33), new(6, -40, 33));
            c.Rod(crack, 0.4f, 0.2f, 0, new(-8, -22, 33), new(3, -17, 33), new(12, -19, 33));
        }), 0, Ground0, 4);
    }
}
