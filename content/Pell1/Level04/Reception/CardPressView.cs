using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtCardPress(Place counter)
    {
        var press = ZoomShot(8, counter.Area("card press", 1220, 470, 170, 96), CardPressView.Ground);
        var makes = StepsIn(34, press);
        var guest = press.Collectable(GuestCard, CardPressView.Guest).Hidden();
        var card = press.Part(CardPressView.Slot).Hidden();
        var stamp = press.Part(CardPressView.Stamp);
        var pressed = press.Part(CardPressView.Stamp, CardPressView.Stamp.Place.X,
            CardPressView.Stamp.Place.Y + CardPressView.Way).Hidden();
        var down = press.Part(CardPressView.LeverDown).Hidden();
        var idle = press.Part(CardPressView.LeverUp).Says(Line(6));
        var lever = press.Part(CardPressView.LeverUp).Hidden();
        makes.Drop(BlankCard, SKRectI.Create(300, 400, 660, 330)).Says(Line(6)).Sounds(HouseSounds.Paper)
            .Plays(0.4f, clip => clip.Appear(card)).Hides(idle).Shows(lever);
        makes.Click(lever).Sounds(HotelSounds.Press)
            .Plays(1.1f, clip => clip.Vanish(lever, until: 0.2f).Appear(down, until: 0.2f)
                .Move(stamp, pressed.Object.Box!.Offset, 0.1f, 0.4f, Ease.InQuad).Vanish(card, 0.5f, 0.7f)
                .Appear(guest, 0.7f))
            .Hides(stamp).Shows(pressed);
    }
}

/// <summary>It presses a gold bed into cards. Whoever has such a card is a guest.</summary>
internal sealed class CardPressView() : CloseUp(HotelLight.Reception)
{
    private static readonly Material Iron = new(new(66, 60, 80), Grain.Metal, 1, 0.4f, 0.35f);
    private static readonly CardPressView View = new();

    /// <summary>How far the stamp comes down.</summary>
    public const int Way = 104;

    public static Painting Ground { get; } = View.Background("card-press");
    public static Painting Slot { get; } = View.Part("card-press-slot");
    public static Painting Guest { get; } = View.Part("card-press-guest");
    public static Painting Stamp { get; } = View.Part("card-press-stamp");
    public static Painting LeverUp { get; } = View.Part("card-press-lever-up");
    public static Painting LeverDown { get; } = View.Part("card-press-lever-down");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HotelMaterials.Mahogany.Lit(-0.1f), 230);
            p.Form(new SKRect(-20, 690, 1280, 900), HotelMaterials.PaleMarble, 6);
            p.Form("M250 770C230 330 300 90 630 80C960 90 1030 330 1010 770L860 770C870 410 800 250 630 246"
                + "C460 250 390 410 400 770Z",
                Iron, 14, 24);
            p.Form(new SKRect(180, 690, 1080, 812), Iron.Lit(0.08f), 24);
            p.Form(new SKRect(330, 600, 930, 706), Material.Brass.Lit(-0.1f), 14);
            p.Form(new SKRect(566, 150, 694, 420), Iron.Lit(-0.1f), 10, upright: true);
            foreach (var x in new[] { 300f, 960 })
                p.Screw(x, 748, 20, Material.Steel);
        });
        s.Apart("card-press-stamp", p =>
        {
            p.Form(new SKRect(536, 180, 724, 430), Material.Brass, 20, upright: true);
            p.Form(new SKRect(440, 424, 820, 500), Material.Brass.Lit(0.06f), 16);
            p.Engrave("game-icons:bed", 630, 368, 104, new(120, 74, 36), 0, 3);
        });
        s.Apart("card-press-slot", p => p.Put(HotelItems.BlankCard, 630, 640, 130, Footing.Lying));
        s.Apart("card-press-guest", p => p.Put(HotelItems.GuestCard with { Turn = -4 }, 630, 826, 200, Footing.Lying));
        s.Apart("card-press-lever-up", p => Lever(p, -20));
        s.Apart("card-press-lever-down", p => Lever(p, 22));
    }

    private static void Lever(Painter p, float turn)
    {
        using var place = p.At(640, 250, turn);
        p.Form(new SKRect(-20, -24, 470, 24), Iron.Lit(0.14f), 22);
        p.Ball(0, 0, 44, Material.Brass);
        p.Ball(482, 0, 54, new(new(190, 46, 50), Grain.None, Gloss: 0.5f));
    }
}
