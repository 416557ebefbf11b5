/*
 * Lets the player put the shovel together inside the pole item: the blade is dropped on the end of
 * the pole, and the wing nut is clicked to fasten it. PoleAndBlade wires both steps and swaps the
 * loose pieces for the shovel. PolePanel lays the pieces and the finished shovel on the same towel
 * under the names its pictures ask for.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void PoleAndBlade()
    {
        var pole = Container(6, Pole, PolePanel.Ground);
        var join = StepsIn(32, pole);
        var shovel = Empties(Pole, pole.Collectable(Shovel, PolePanel.Shovel).Hidden());
        var bare = pole.Part(PolePanel.Bare);
        var blade = pole.Part(PolePanel.Blade).Hidden();
        // Hidden until the blade is on. That alone keeps the click second, as this StepsIn isn't
        // told to go in order.
        var nut = pole.Part(PolePanel.Nut).Hidden();
        join.Drop(Blade, PolePanel.End).Says(Line(66)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(blade, until: 0.3f).Appear(nut, 0.2f, 0.4f));
        // Nothing fades before 0.6, when the nut has stopped spinning; then the three pieces go
        // while the shovel comes, over the same stretch.
        join.Click(nut).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Spin(nut, 540, until: 0.6f).Vanish(nut, 0.6f, 0.7f).Vanish(blade, 0.6f, 0.8f).Vanish(bare, 0.6f, 0.8f).Appear(shovel, 0.6f, 0.8f));
    }
}

/// <summary>A pole with a hole at its end.</summary>
internal sealed class PolePanel : ShoreTowel
{
    /// <summary>Where something was screwed on.</summary>
    public static SkiaSharp.SKRectI End { get; } = new(730, 300, 1130, 620);

    private static readonly PolePanel View = new();
    public static Painting Ground { get; } = View.Background("pole-panel");
    public static Painting Shovel { get; } = View.Part("shovel-on-the-towel");
    public static Painting Blade { get; } = View.Part("blade-at-the-pole");
    public static Painting Bare { get; } = View.Part("pole-on-the-towel");
    public static Painting Nut { get; } = View.Part("wing-nut");

    protected override void Lay(Set set)
    {
        // One scale for pole, blade and shovel, or the shovel would seem to grow or shrink as it
        // takes their place.
        const float scale = 0.74f;
        set.Apart("shovel-on-the-towel", Set.Lying(ShoreFinds.Shovel, -90), 0, Top + 0.6f, 6, scale: scale);
        set.Apart("pole-on-the-towel", Set.Lying(ShoreFinds.Pole, -90), -10, Top + 0.6f, 6, scale: scale);
        set.Apart("blade-at-the-pole", Set.Lying(ShoreFinds.Blade, -90), 28.6f, Top - 0.6f, 6, scale: scale);
        set.Apart("wing-nut", new(c => ShoreFinds.WingNut(c, default, 1.4f)), 17.4f, Top - 4, 6, nod: -90, roll: 70);
    }
}
