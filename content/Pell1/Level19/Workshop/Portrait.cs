/*
 * Sets up the close view of a girl's portrait with a bell on the shelf below it, and paints both.
 * Portrait lays two bells on the same spot: one that only answers, and one that can be collected
 * once the given steps are done. PortraitOfSela paints the view: Behind hangs the picture on the
 * wall through Draw, and Build sets the shelf with the bell in front. Lamp, Ledge and Draw are
 * public, so the portrait can be drawn elsewhere at another size, and Bowls supplies the bowl for
 * both shelves.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>Sela. A bell stands within her reach. Velmira doesn't borrow it before she can say what for.</summary>
    private void Portrait(params Step[] needs)
    {
        var portrait = ZoomShot(46, workshop.Area("portrait of a girl", CollarWorkshop.Portrait), PortraitOfSela.Ground).Stays().Greets(Line(40));
        // This bell shares its painting with the collectable one, so it has to be hidden by it;
        // otherwise a bell would still stand there after she has taken hers.
        var tooEarly = portrait.Part(PortraitOfSela.Bell).Says(Line(41)).Sounds(Keepsakes.SelasTone);
        var bell = Once(portrait, needs).Collectable(Bell, PortraitOfSela.Bell).Hides(tooEarly);
        // Both bells are handed over, so the room's view can follow whichever of them is there.
        workshop.FromAfar(300, 317, width: 356, tooEarly, bell);
        bell.Taken.Calls(Sound(Keepsakes.SelasTone).Play).Says(Line(83));
    }
}

/// <summary>A girl with bare feet before a white lighthouse. Somebody fills the bowl below her every day.</summary>
internal sealed class PortraitOfSela() : SmallSet(WorkshopView.Light, centimetre: 15, above: 4, far: 190)
{
    /// <summary>
    /// Has to come before Ground and Bell, whose initialisers use it.
    /// </summary>
    private static readonly PortraitOfSela View = new();
    public static Painting Ground { get; } = View.Background("portrait-of-sela");
    public static Painting Bell { get; } = View.Part("bell-below-the-portrait");

    /// <summary>She laughs at whoever paints her, and has chalk in her hand.</summary>
    private static Sculpture Herself { get; } = Puppets.Sela.In(Pose.Standing with
    {
        LeftHand = new(-12, -100, 18), RightHand = new(25, -118, 16), Grip = 0.75f, Look = -4, Tilt = 6, Face = Feeling.Glad,
    }, (c, pose) =>
    {
        // The chalk is placed from the fist of the posed figure, so it stays in her hand if
        // RightHand changes.
        var hand = pose.Fist(1);
        c.Rod(Makings.Glaze(new(240, 236, 226)), 1.5f, 1.5f, 0, hand + new Vector3(-1, -6, 3), hand + new Vector3(1, 2, 3));
        c.Bow(Makings.Cloth(new(250, 200, 66)), pose.Neck + new Vector3(13, -38, 4), 9, -14);
    });

    /// <summary>Long, of brass, and never off.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        c.Bend(Makings.Brass, 0.8f, 0.8f, 0, new(0, 4, 0), new(0, -5, 6), new(0, -7, 13));
        c.Rod(Makings.Brass.Lit(0.06f), 3, 3, 0, new(-15, -6, 14), new(15, -6, 14));
        c.Rod(new(new(255, 220, 140), Grain.None) { Glow = 0.9f }, 1.7f, 1.7f, 0, new(-13, -3.6f, 14), new(13, -3.6f, 14));
    });

    /// <summary>With a bowl of fresh water. The bell stands beside it.</summary>
    public static Sculpture Ledge { get; } = new(c =>
    {
        // The board is 3 high around y = 1.5, so its upper face is at 0, where the bowl stands.
        c.Block(LilacWood, new(0, 1.5f, 0), new(66, 3, 15), 0.9f);
        c.Bowl(new(-17, 0, 1));
    });

    public static void Draw(Painter p, SKRect r, float frame)
    {
        var inner = p.Frame(r, Material.Gilt, frame);
        // A hundredth of the inner width. Figure, shadow and lighthouse are measured in it, so
        // they keep their proportions at any size: with a width of 400 a unit is 4, and she stands
        // 168 from the left.
        var unit = inner.Width / 100;
        using (p.Inside(inner))
        {
            p.Blend(inner, new(112, 150, 190), new(206, 196, 190), new(252, 214, 150), new(244, 176, 122));
            // The sea is filled down to the lower edge and the sand then covers it from 0.8 on, so
            // the order of these two fills matters.
            p.Fill(new SKRect(inner.Left, inner.Top + inner.Height * 0.62f, inner.Right, inner.Bottom), new SKColor(92, 138, 160));
            p.Fill(new SKRect(inner.Left, inner.Top + inner.Height * 0.8f, inner.Right, inner.Bottom), new SKColor(222, 186, 128));
            p.Lighthouse(new(inner.Left + unit * 76, inner.Top + inner.Height * 0.64f), unit * 1.55f);
            using (var foot = Paths.Oval(new SKRect(inner.Left + unit * 18, inner.Bottom - unit * 16, inner.Left + unit * 68, inner.Bottom - unit * 5)))
                p.SoftFill(foot, new SKColor(120, 84, 84).Fade(0.5f), unit * 2);
            p.PutAt(Herself.Seen(10, 4), inner.Left + unit * 42, inner.Bottom - unit * 11, unit * 0.74f, Footing.Free);
            // The weave goes on last, over landscape and girl alike, so that all of it seems
            // painted on one canvas.
            using var canvas = Paths.Box(inner);
            p.Texture(canvas, new Material(SKColors.White, Grain.Cloth, 1, 0.7f));
        }
        p.Hollow(inner, unit * 4, strength: 0.7f);
    }

    protected override void Behind(Painter p)
    {
        p.Shape(Whole, Wall);
        p.Later(q => q.Glow(630, 120, 620, new(255, 206, 130), 0.32f));
        // The top lies at -70, so the upper edge of the frame is outside the view.
        Draw(p, new SKRect(340, -70, 920, 654), 46);
    }

    protected override void Build(Set set)
    {
        set.Reach = 14;
        set.Shape(c =>
        {
            // The upper face is at 19 - 3.4 / 2 = 17.3, the height at which bowl, candlestick and
            // bell are set; move them together.
            c.Block(LilacWood, new(0, 19, -3), new(60, 3.4f, 18), 1);
            c.Block(LilacWood.Lit(-0.2f), new(0, 22, -7), new(54, 3, 10), 1);
            c.Bowl(new(-12, 17.3f, 0));
        });
        set.Put(Finds.Candlestick, -25, 17.3f, -4, scale: 0.42f);
        set.Apart("bell-below-the-portrait", Keepsakes.SelasBell, 11, 17.3f, 2, -12, scale: 0.92f);
    }
}

internal static class Bowls
{
    /// <summary>White, and full to the rim.</summary>
    public static void Bowl(this Clay c, Vector3 at)
    {
        // Holds until the method ends, so both profiles below are drawn from the bowl's foot at 0,
        // with height going negative.
        using var there = c.At(at.X, at.Y, at.Z);
        c.Turned(Ivory.Lit(0.06f), "M0 0L3.4 0C7 -1 8.6 -3.4 8.8 -6L8.2 -6.2C7.6 -3.6 6 -2 3 -1.4L0 -1.4Z", 0.3f);
        // At its edge the water reaches 8.1 to 8.2, a little into the thickness of the wall, so no
        // gap shows between them.
        c.Turned(Material.Water.Of(new(150, 200, 226)) with { Clear = 0.4f }, "M0 -4.9L8.1 -4.9L8.2 -5.4L0 -5.4Z", 0.1f);
    }
}
