using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtChargingPost()
    {
        var post = ZoomShot(9, engineRoom.Area("charging post", 1380, 548, 118, 230), ChargingPost.Ground);
        var charge = StepsIn(9, post);
        var card = post.Part(ChargingPost.Card).Hidden();
        var ball = post.Part(ChargingPost.Ball).Hidden();
        var insert = charge.Drop(Card, SKRectI.Create(160, 60, 400, 270)).Says(Line(13)).Sounds(HouseSounds.LockNotch);
        var open = post.Group("behind the flap").Hidden();
        cup = open.Over(ChargingPost.Ball).Hidden();
        var glows = charge.Drop(GlassBall, cup).Later().Says(Line(14));
        var glowing = post.Collectable(GlowingBall, ChargingPost.Glowing).Hidden();
        glows.Sounds(HouseSounds.Sparks)
            .Plays(1.5f, clip => clip.Appear(ball, until: 0.3f).Appear(glowing, 0.7f, 1.4f).Vanish(ball, 1.3f, 1.5f));
        asleep = post.Area("no charge", 650, 350, 420, 420).Says(Line(15));
        var shut = post.Area("shut flap", 650, 350, 420, 420).Says(Line(13));
        var flap = post.Part(ChargingPost.Flap);
        insert.Plays(0.8f, clip => clip.Appear(card, until: 0.3f).Vanish(flap, 0.3f))
            .Hides(shut).Shows(open, engineRoom.Part(EngineRoom.CardInThePost).Hidden())
            .Started.Calls(script.asscescard);
        InnerPanel(2, post.Area("plate", 150, 470, 430, 270), ThingPanel.Ground).Part(ThingPanel.Plate);
    }
}

/// <summary>It wants a card, and then something round.</summary>
internal sealed class ChargingPost() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly SKPoint Cup = new(860, 560);

    private static readonly ChargingPost View = new();
    public static Painting Ground { get; } = View.Background("charging-post");
    public static Painting Card { get; } = View.Part("charging-post-card");
    public static Painting Ball { get; } = View.Part("charging-post-ball");
    public static Painting Glowing { get; } = View.Part("charging-post-glowing");
    public static Painting Flap { get; } = View.Part("charging-post-flap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Petrol.Lit(0.2f));
            p.Rivets(Whole, 44, 15, Material.Brass);
            p.Plate(new SKRect(130, 110, 590, 350), Material.Brass, 24, 9);
            p.Fill(new SKRect(190, 210, 530, 240), Tone.Shade, 8);
            Plate(p, new SKRect(130, 420, 590, 760));
            p.Ball(Cup.X, Cup.Y, 220, Material.Brass);
            using var cup = Paths.Circle(Cup.X, Cup.Y, 170);
            p.Shape(cup, Material.Velvet.Of(new(96, 40, 84)));
            p.Hollow(cup, 60);
        });
        s.Apart("charging-post-card", p =>
        {
            using var aboveTheSlot = Paths.Box(new SKRect(190, 0, 530, 226));
            using (p.Inside(aboveTheSlot))
                p.Put(ShipThings.Card, 360, 260, 170, Footing.Lying);
        });
        s.Apart("charging-post-ball", p => p.Put(ShipThings.GlassBall, Cup.X, Cup.Y + 130, 260, Footing.Lying));
        s.Apart("charging-post-glowing", p => p.Put(ShipThings.GlowingBall, Cup.X, Cup.Y + 130, 260, Footing.Lying));
        s.Apart("charging-post-flap", p =>
        {
            p.Ball(Cup.X, Cup.Y, 206, ShipLight.Copper);
            using var field = Paths.Circle(Cup.X, Cup.Y, 150);
            p.Sink(field, 6);
            p.Engrave("game-icons:power-lightning", Cup.X, Cup.Y, 170, new(80, 38, 36), 0, 2);
        });
    }

    /// <summary>Ball, cup, bolt of lightning, swallow.</summary>
    internal static void Plate(Painter p, SKRect r)
    {
        p.Plate(r, ShipLight.Copper.Lit(0.08f), r.Width * 0.04f, r.Width * 0.016f);
        var (unit, ink) = (r.Width / 9, new SKColor(78, 38, 36));
        p.Ball(r.Left + unit * 1.6f, r.MidY, unit * 0.7f, Material.Brass.Lit(0.2f));
        using (var cup =
            Paths.Parse("M-10 -8C-10 8 10 8 10 -8L10 -8C10 16 -10 16 -10 -8Z", r.Left + unit * 3.5f, r.MidY, unit * 0.08f))
            p.Fill(cup, ink);
        p.Engrave("game-icons:power-lightning", r.Left + unit * 5.5f, r.MidY, unit * 1.5f, ink, 0, 1);
        p.Swallow(r.Left + unit * 7.5f, r.MidY, unit * 1.4f, ink, 1);
    }
}
