using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtBackDoor(Place behind, Place unlocked)
    {
        var shut = ZoomShot(10, behind.Area("shut back door", 1290, 330, 180, 470), BackDoor.Ground);
        Letter(shut.Area("note on the door", 70, 250, 440, 260), "Pell_L11_KeyLost", isHand: true, width: 390);
        var turned = shut.Part(BackDoor.KeyInTheLock).Hidden();
        StepsIn(11, shut).Drop(Key, SKRectI.Create(770, 160, 240, 580)).Says(Remark(11)).Sounds(HouseSounds.KeyInLock)
            .Plays(1.3f, clip => clip.Appear(turned, until: 0.3f)).Hides(shut).Shows(unlocked).ThenCloses();
    }
}

/// <summary>"Key lost. Guarding from outside."</summary>
internal sealed class BackDoor() : SmallSet(MuseumLight.Yard, centimetre: 15, above: 0, far: 420)
{
    private static readonly BackDoor View = new();
    public static Painting Ground { get; } = View.Background("back-door");
    public static Painting KeyInTheLock { get; } = View.Part("key-in-the-lock");

    protected override void Build(Set set) => set.Shape(c =>
    {
        var blue = Material.Painted.Of(new(52, 84, 146));
        for (var i = 0; i < 5; i++)
            c.Block(blue.Lit(i % 2 * 0.05f), new(i * 18 - 36, 0, -3), new(17.7f, 66, 4), 0.8f);
        foreach (var x in new[] { -45.6f, 4 })
            c.Block(blue.Lit(0.1f), new(x, 0, 0), new(9, 70, 3.4f), 0.9f);
        c.Block(blue.Lit(0.1f), new(-21, 26, 0), new(42, 8, 3.2f), 0.9f);
        c.Block(Material.Parchment.Of(new(226, 214, 186)), new(-22.7f, -3.6f, 0), new(29, 17.4f, 0.7f), 0.3f);
        c.Ball(Makings.Glaze(Makings.Red), new(-22.7f, -11, 0.8f), 0.9f);
        c.Block(Material.Brass, new(17.4f, 1.4f, 0.6f), new(15, 38, 2), 1.8f);
        foreach (var y in new[] { -15.4f, 18.2f })
            c.Ball(Material.Steel, new(17.4f, y, 1.7f), new Vector3(0.8f, 0.8f, 0.5f));
        using (c.At(17.4f, -8, 1.4f, 0, 90))
            c.Turned(Material.Brass.Lit(0.1f), "M0 0L3.4 0L2.4 3L5.4 5C6 8 4 9.6 0 9.8Z", 0.7f);
        c.Ball(Makings.Dark, new(17.4f, 6, 1.5f), new Vector3(2, 2, 0.3f));
        c.Block(Makings.Dark, new(17.4f, 9, 1.5f), new(1.7f, 5, 0.5f), 0.2f);
        using (c.At(17.4f, 15.4f, 1.5f, roll: 38, scale: 0.05f))
            c.Cut(Makings.Glaze(new(104, 66, 40)), Engraving.SwallowOutline, 8, 1);
        c.Blush(blue, new(36, 56, 104, 190), new(24, 4, 0), 12);
    });

    protected override void Air(Scenery s) => s.Apart("key-in-the-lock", p =>
    {
        using (p.At(891, 520, 0, 1.25f))
            MuseumThings.KeyOnCorkInLock(p);
    });
}
