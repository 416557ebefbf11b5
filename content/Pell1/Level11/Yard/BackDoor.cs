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
internal sealed class BackDoor() : CloseUp(MuseumLight.Yard)
{
    private static readonly BackDoor View = new();
    public static Painting Ground { get; } = View.Background("back-door");
    public static Painting KeyInTheLock { get; } = View.Part("key-in-the-lock");

    protected override void Arrange(Scenery s)
    {
        var blue = Material.Painted.Of(new(58, 92, 158));
        s.OnBack(p =>
        {
            p.Shape(Whole, blue, upright: true);
            p.Panel(new SKRect(-60, 40, 560, 820), blue.Lit(0.08f), 26, upright: true);
            using (p.At(290, 380, -3))
                p.Form(Paths.Rect(-220, -130, 440, 260), Material.Parchment.Of(new(246, 236, 210)), 6);
            p.Ball(290, 268, 14, Material.Brass);
            p.Plate(new SKRect(770, 160, 1010, 740), Material.Brass, 40, 12);
            p.Ball(890, 300, 84, Material.Brass.Lit(0.1f));
            p.Fill(Paths.Circle(890, 520, 32), Tone.Shade);
            p.Fill(Paths.Rect(876, 520, 28, 84), Tone.Shade, 8);
            p.Swallow(890, 676, 70, new(104, 66, 40), 2);
        });
        s.Apart("key-in-the-lock", p =>
        {
            using (p.At(890, 522, 0, 1.25f))
                MuseumThings.KeyOnCorkInLock(p);
        });
    }
}
