using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtPaddedCupboard()
    {
        var (within, outside) = (darkroom.Part(DarkroomRoom.PaddedOpen).Hidden(), darkroom.Part(DarkroomRoom.PaddedDoor));
        var (upper, lower) = (AtUpperShelf(), AtLowerShelf());
        var door = ZoomShot(32, darkroom.Area("padded cupboard", 1598, 252, 174, 580), PaddedView.Ground);
        var keyhole = door.Spot("keyhole in felt", PaddedView.Keyhole);
        StepsOn(30, keyhole).Drop(FeltKey).Says(Line(29)).Sounds(HouseSounds.Cloth).Hides(door, outside)
            .Shows(upper, lower, within).ThenCloses().Started.Calls(script.Computer_Clueviewed);
        notice = door.Part(PaddedView.NoticeNoise).Touchable();
        notice.Clicked.Calls(script.Computer_Clueviewed).Says(Line(38));
    }
}

/// <summary>A door like a sofa. A notice asks for quiet, and the keyhole wears felt.</summary>
internal sealed class PaddedView() : CloseUp(LibraryLight.Darkroom)
{
    public static readonly SKRectI Keyhole = SKRectI.Create(860, 430, 180, 220);

    private static readonly PaddedView View = new();
    public static Painting Ground { get; } = View.Background("padded-cupboard");
    public static Painting NoticeNoise { get; } = View.Part("notice-noise");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Darkroom(p);
            DarkroomThings.PaddedDoor(p, new SKRect(130, -80, 1130, 1000));
            p.Plate(SKRect.Create(Keyhole.Location, Keyhole.Size), new(new(154, 92, 196), Grain.Cloth), 60, 10);
            p.Keyhole(950, 540, 56, new(new(176, 122, 214), Grain.Cloth));
        });
        s.Apart("notice-noise", p =>
        {
            using (p.At(290, 130, 0, 2.1f))
                DarkroomThings.Notice(p);
        });
    }
}
