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
        var insert = cardAccepted = charge.Drop(Card, SKRectI.Create(160, 60, 400, 270)).Says(Line(13)).Sounds(HouseSounds.LockNotch);
        var open = post.Group("behind the flap").Hidden();
        cup = open.Over(ChargingPost.Ball).Hidden();
        var glows = charge.Drop(GlassBall, cup).Later().Says(Line(14)).SaysFirst(Line(15));
        var glowing = post.Collectable(GlowingBall, ChargingPost.Glowing).Hidden();
        glows.Sounds(HouseSounds.Sparks)
            .Plays(1.5f, clip => clip.Appear(ball, until: 0.3f).Appear(glowing, 0.7f, 1.4f).Vanish(ball, 1.3f, 1.5f));
        asleep = open.Area("no charge", 650, 350, 420, 420).Says(Line(15)).Refuses(Line(15));
        var shut = post.Area("shut flap", 650, 350, 420, 420).Says(Line(13)).Refuses(Line(13), GlassBall);
        var flap = post.Part(ChargingPost.Flap);
        engineRoom.FromAfar(1287, 644, width: 217, flap);
        insert.Plays(0.8f, clip => clip.Appear(card, until: 0.3f).Vanish(flap, 0.3f))
            .Hides(shut).Shows(open, engineRoom.Part(EngineRoom.CardInThePost).Hidden())
            .Started.Calls(script.asscescard);
        InnerPanel(2, post.Area("plate", 150, 470, 430, 270), ThingPanel.Ground).Refuses(Line(145)).Part(ThingPanel.ChargingSigns);
    }
}

/// <summary>It wants a card, and then something round.</summary>
internal sealed class ChargingPost() : SmallSet(ShipLight.EngineRoom, centimetre: 14, above: 4, far: 150)
{
    private static readonly ChargingPost View = new();
    public static Painting Ground { get; } = View.Background("charging-post");
    public static Painting Card { get; } = View.Part("charging-post-card");
    public static Painting Ball { get; } = View.Part("charging-post-ball");
    public static Painting Glowing { get; } = View.Part("charging-post-glowing");
    public static Painting Flap { get; } = View.Part("charging-post-flap");

    protected override void Build(Set set)
    {
        var petrol = ShipLight.NearPetrol.Lit(0.2f);
        set.Shape(c => c.Skin(-24, 41));
        set.Shape(c =>
        {
            c.Upright(petrol, new(-2, 4, -14), new(82, 76, 24), 4);
            c.Block(Makings.Dark, new(16, 9, -2), new(27, 27, 14), 13, cut: true);
            c.Block(Makings.Dark, new(-19, -15, -2), new(25, 2.6f, 9), 0.3f, cut: true);
        });
        set.Shape(c =>
        {
            c.Block(Material.Brass, new(-19, -20.4f, -4), new(33, 6.4f, 5), 1);          // a card goes in between two jaws
            c.Block(Material.Brass, new(-19, -10, 1.4f), new(33, 7, 4), 1);
            foreach (var x in new[] { -34.4f, -3.6f })
                c.Block(Material.Brass, new(x, -15.4f, -1.4f), new(3, 16, 6), 0.8f);
            c.Screws(-19, -10, 3.4f, 27, 0, 0.9f);
            using (c.At(16, 9, -2, 0, 90))
            {
                c.Turned(Material.Brass, "M12.4 2L16 2L15.4 -1.6L13.6 -2.4L12.4 -1Z", 0.5f);
            }
            c.LampCup(16, 9, -3.4f);
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.4f);
                c.Ball(Material.Steel, new(16 + sin * 14.4f, 9 + cos * 14.4f, 0.3f), 0.7f);
            }
            c.Plate(-19, 12);
            c.Bend(Makings.Glaze(new(176, 60, 50)), 1, 1, 0, new(-19, -7, -1), new(-18, -2, 3), new(-8, -3, 3),
                new(-2, 3, 1), new(2, 5, -2));
            c.Bend(Makings.Glaze(new(52, 52, 62)), 1, 1, 0, new(29, 17, -2), new(36, 22, 1), new(37, 40, -2));
        });
        set.Apart("charging-post-card", ShipThings.Card.Sculpture!, -19, -18.6f, -0.9f);
        set.Apart("charging-post-ball", ShipThings.GlassBall.Sculpture!, 16, 9, -4, scale: 2.3f);
        set.Apart("charging-post-glowing", ShipThings.GlowingBall.Sculpture!, 16, 9, -4, scale: 2.3f);
        set.Apart("charging-post-flap", new(c =>
        {
            using (c.At(0, 0, 0, 0, 90))
                c.Turned(ShipLight.Copper, "M0 1L14.4 1L14 -1L10 -2L0 -2.4Z", 0.6f);
            c.Block(Material.Brass, new(0, -14, 0), new(9, 3, 3), 1);
            using (c.At(0, 0, 2.6f, scale: 1.3f))
                c.Sign(Sign.Bolt, Material.Brass);
        }), 16, 9, 2);
    }
}

/// <summary>What the post does, in four signs: a ball, its cup, a bolt of lightning, and off it flies.</summary>
internal static class ChargingPlate
{
    public static void Plate(this Clay c, float x, float y, float scale = 1)
    {
        using var place = c.At(x, y, -1, scale: scale);
        c.Block(Makings.Glaze(new(222, 210, 184)), default, new(33, 12, 2.6f), 0.9f);
        c.Screws(0, 0, 1.5f, 29.6f, 8.6f, 0.6f);
        c.Ball(Makings.Glass(new(168, 190, 202)), new(-10.6f, 0, 1.6f), 2.3f);
        using (c.At(-3.6f, 0.6f, 1.4f))
            c.Cut(Makings.Glaze(new(74, 88, 112)), "M-2.8 -1.6L2.8 -1.6C2.8 3.4 -2.8 3.4 -2.8 -1.6Z", 1.2f, 0.3f);
        using (c.At(3.6f, 0, 1.4f, scale: 0.62f))
            c.Sign(Sign.Bolt, Makings.Glaze(new(214, 148, 50)));
        using (c.At(10.6f, 0, 1.4f, roll: 50, scale: 0.56f))
            c.Sign(Sign.Swallow, Makings.Glaze(new(56, 62, 92)));
    }
}
