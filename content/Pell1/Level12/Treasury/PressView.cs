using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtBookPress()
    {
        var (still, turned) = (treasury.Part(TreasuryRoom.Press), treasury.Part(TreasuryRoom.PressWithBar).Hidden());
        var press = ZoomShot(23, treasury.Area("book press", 1296, 738, 204, 194), PressView.Ground);
        var turn = StepsIn(12, press);
        var plate = press.Collectable(BrassPlate, PressView.PlateFromTheBook).Hidden();
        plate.Taken.Calls(script.DotsSeen);
        var bar = press.Part(PressView.BarInThePress).Hidden();
        turn.Drop(SteelBar, SKRectI.Create(470, 20, 320, 200)).Says(Line(10)).Refuses("Pell_L12_PoleInPress", Pole)
            .Sounds(HouseSounds.GearTurns)
            .Plays(1.5f, clip => clip.Appear(bar, until: 0.2f).Scale(bar, new Vector2(0.2f, 1), 0.3f, 0.7f)
                .Scale(bar, new Vector2(1, 1), 0.7f, 1.1f).Show(plate, 1.1f))
            .Hides(still).Shows(turned);
    }
}

/// <summary>A press with a square hole in its head. It holds a book tight.</summary>
internal sealed class PressView() : CloseUp(LibraryLight.Treasury)
{
    private const float Scale = 2.1f;

    public static readonly SKRect Hole = new(560, 40, 700, 130);

    private static readonly PressView View = new();
    public static Painting Ground { get; } = View.Background("book-press");
    public static Painting BarInThePress { get; } = View.Part("bar-in-the-press");
    public static Painting PlateFromTheBook { get; } = View.Part("plate-from-the-book");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Treasury);
        s.OnBack(p => Near(p, q => TreasuryThings.BookPress(q, hasBar: false)));
        s.Apart("bar-in-the-press", p => p.Put(LibraryThings.SteelBar with { Turn = 90 }, 630, 430, 680, Footing.Free));
        s.Apart("plate-from-the-book", p => p.Put(LibraryThings.BrassPlate with { Turn = -4 }, 630, 820, 150, Footing.Lying));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(210, 40, 0, Scale))
            draw(p);
    }
}
