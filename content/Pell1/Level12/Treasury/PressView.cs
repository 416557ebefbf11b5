/*
 * Sets up the book press: a steel bar dropped into its head loosens it and sets free a brass
 * plate. AtBookPress scripts the drop in the close-up and then exchanges the press in the room for
 * one with the bar in it. PressView draws the tight press, the loose press, the bar and the plate
 * as separate paintings, so that the clip can exchange them one by one.
 */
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
        // Can't be taken before the clip shows it.
        var plate = press.Collectable(BrassPlate, PressView.PlateFromTheBook).Hidden();
        var (tight, loose) = (press.Part(PressView.PressTight), press.Part(PressView.PressLoose).Hidden());
        var bar = press.Part(PressView.BarInThePress).Hidden();
        // The bar is squeezed to a fifth of its width by 0.7 seconds and is wide again at 1.1,
        // which looks like a turn seen from the side. The loose press fades in from 0.5 to 0.9 and
        // the tight one goes from 0.8 to 1, so they overlap and the press doesn't blink. The plate
        // follows at 1.1, when the bar is at rest.
        turn.Drop(SteelBar, SKRectI.Create(470, 20, 320, 200)).Says(Line(10)).Refuses("Pell_L12_PoleInPress", Pole)
            .Sounds(HouseSounds.GearTurns)
            .Plays(1.5f, clip => clip.Appear(bar, until: 0.2f).Scale(bar, new Vector2(0.2f, 1), 0.3f, 0.7f)
                .Scale(bar, new Vector2(1, 1), 0.7f, 1.1f).Appear(loose, 0.5f, 0.9f).Vanish(tight, 0.8f, 1).Show(plate, 1.1f))
            .Hides(still).Shows(turned);
    }
}

/// <summary>A press with a square hole in its head. It holds a book tight.</summary>
internal sealed class PressView() : SmallSet(LibraryLight.Treasury, centimetre: 11.8f, above: 12, far: 130)
{
    private static readonly PressView View = new();
    public static Painting Ground { get; } = View.Background("book-press");
    public static Painting PressTight { get; } = View.Part("press-tight");
    public static Painting PressLoose { get; } = View.Part("press-loose");
    public static Painting BarInThePress { get; } = View.Part("bar-in-the-press");
    public static Painting PlateFromTheBook { get; } = View.Part("plate-from-the-book");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -2700, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.VaultFloor(22);
        set.Put(Finds.Books, -43, 22, 4, turn: 30, scale: 1.2f);
        set.Put(Finds.Books, 44, 22, -8, turn: -14, scale: 1.3f);
        // Both presses and the bar share one place and turn. Move one alone and it jumps during
        // the clip.
        set.Apart("press-tight", LibraryFurniture.Press, 0, 22, 0, turn: 10);
        set.Apart("press-loose", LibraryFurniture.PressLoose, 0, 22, 0, turn: 10);
        set.Apart("bar-in-the-press", LibraryFurniture.BarInPress, 0, 22, 0, turn: 10);
        set.Apart("plate-from-the-book", LibraryFinds.BrassPlate, 6, 21.6f, 27, turn: 4, nod: -66);
    }
}
