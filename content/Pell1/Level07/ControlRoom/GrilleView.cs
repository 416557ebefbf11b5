/*
 * Sets up the way through the air shaft and paints the grille before it. AirShaft makes a close-up
 * whose spot in the room stays hidden until the script reports that the shaft was chosen, and
 * hides it again once the shaft is open; the clips on the grille are its lock. GrilleView paints
 * from back to front: first the shaft, clipped to Opening, then the tiles and the enamel frame
 * with a hole cut for it, and last the bars and a pipe. Steam and Cosy add those last two to the
 * same relief.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AirShaft()
    {
        var grille = ZoomShot(31, control.Area("air shaft", ShaftPlace).Hidden(), GrilleView.Ground);
        grille.Greets(Line(35));
        clipsLock = Lock(2, grille, new ClipsBoard(), script.DynamicFalseBG2, tips: 4);
        script.ShaftChosen.Shows(grille);
        script.ShaftOpen.Hides(grille);
    }
}

/// <summary>A grille at the height of a knee. Behind it the shaft leads to a bed and a red lamp.</summary>
internal sealed class GrilleView() : CloseUp(ClinicLight.Control)
{
    /// <summary>
    /// The clip for the shaft, the hole in the frame and the bars are all measured from this one
    /// rectangle, so they stay in line when it changes.
    /// </summary>
    public static readonly SKRect Opening = new(270, 170, 990, 690);

    private static readonly GrilleView View = new();
    public static Painting Ground { get; } = View.Background("grille");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Fill(Whole, new(20, 46, 58));
        // The shift is (-330, -150), which brings the point (960, 580) of the shaft's own picture
        // to the middle of the opening, (630, 430).
        using (var opening = Paths.Box(Opening))
        using (p.Inside(opening))
        using (p.At(Opening.MidX - 960, Opening.MidY - 580))
        {
            InTheShaft.Tube(p);
            InTheShaft.End(p);
        }
        p.Sculpt((c, plan) =>
        {
            for (var i = 0; i < 80; i++)
            {
                // Ten columns by eight rows, with odd rows moved left by half a tile. Columns 2 to
                // 7 of rows 1 to 6 are left out because the frame and the opening lie there.
                var (column, row) = (i % 10, i / 10);
                if (column is < 2 or > 7 || row is 0 or 7)
                    plan.Slab(c, Makings.Glaze(new SKColor(66, 128, 138).Lit((column * 3 + row * 5) % 7 * 0.03f - 0.1f)) with { Gloss = 0.2f }, Paths.Rect(column * 140 - 70 - row % 2 * 70, row * 110 - 10, 136, 106), -4, 0, 0.6f);
            }
            plan.Slab(c, Enamel, Opening.Shrink(-108), -3, 3, 1.6f);
            plan.Slab(c, Enamel, Opening, -9, 9, 0.8f, cut: true);
            foreach (var (inset, isCut) in new[] { (-102f, false), (-97, true) })          // a line, inlaid
                plan.Slab(c, ClayPlates.Gold, Opening.Shrink(inset), isCut ? 0 : 2, isCut ? 9 : 3.3f, 0.2f, cut: isCut);
            plan.Screws(c, Opening.Shrink(-108), 20, 10, 3);
            Steam(c, plan);
            Cosy(c, plan, 60);
        });
        p.Sculpt(1190, 250, (c, _) =>
        {
            c.Ball(Material.Brass, new(0, 0, 0), new Vector3(5.6f, 5.6f, 1));
            c.Emblem("moon", new(0, 0, 1.2f), 8.4f, new(255, 232, 160));
        });
        p.Later(q => q.Glow(1190, 250, 230, new(255, 214, 140), 0.5f));
    });

    private static readonly Material Enamel = ClinicLight.Enamelled(new(255, 226, 196)), Bars = ClinicLight.Enamelled(new(255, 166, 92));

    /// <summary>Whoever made it thought of soup: a bowl, and what rises from it.</summary>
    private static void Steam(Clay c, Elevation plan)
    {
        var rim = Opening.Shrink(3);
        foreach (var (from, to) in new[] { (new SKPoint(rim.Left, rim.Top), new SKPoint(rim.Right, rim.Top)), (new(rim.Left, rim.Bottom), new(rim.Right, rim.Bottom)),
            (new(rim.Left, rim.Top), new(rim.Left, rim.Bottom)), (new(rim.Right, rim.Top), new(rim.Right, rim.Bottom)) })
            plan.Bend(c, Bars, 15, (from.X, from.Y, 2.4f), (to.X, to.Y, 2.4f));
        for (var i = 0; i < 9; i++)
        {
            // Bars 2 to 6 stop 130 above the lower rim to leave room for the bowl, and the outer
            // ones reach the rim. Bar 4 stands at 273 + 714 * 4.5 / 9 = 630, the middle.
            var (x, foot) = (rim.Left + rim.Width * (i + 0.5f) / 9, i is > 1 and < 7 ? rim.Bottom - 130 : rim.Bottom);
            // Seven points make the wave: the first and last lie on the bar's own line, so it
            // meets its ends straight, and those between swing 22 to either side.
            plan.Bend(c, Bars.Lit(i % 2 * 0.08f), 9, [.. Enumerable.Range(0, 7).Select(k => (x + (k is 0 or 6 ? 0 : k % 2 * 44 - 22f), foot + (rim.Top - foot) * k / 6, 1.4f))]);
        }
        using (plan.From(c, rim.MidX, rim.Bottom - 134, 1.6f))
            c.Cut(Makings.Glaze(new(226, 84, 66)), "M-21 0L21 0C20 7 13 11.6 8 11.6L8 13.6L-8 13.6L-8 11.6C-13 11.6 -20 7 -21 0Z", 2.4f, 0.9f);
        plan.Bend(c, Makings.Glaze(new(250, 226, 170)), 11, (rim.MidX - 214, rim.Bottom - 136, 2), (rim.MidX + 214, rim.Bottom - 136, 2));
    }

    /// <summary>A pipe that somebody has knitted a stocking for, so that it doesn't knock at night.</summary>
    private static void Cosy(Clay c, Elevation plan, float x)
    {
        plan.Bend(c, Material.Copper, 20, (x, -40, 3), (x, 900, 3));
        // Each row has five stitches. The outer ones sit lower, which gives the knitted V, and
        // further back, 4 against 6 in the middle, so the cloth seems to wrap the pipe. The
        // stripes repeat every eight rows.
        for (var row = 0; row < 26; row++)
            for (var i = -2; i < 3; i++)
                c.Ball(Makings.Cloth(row % 8 is 2 or 3 ? new(238, 190, 110) : row % 8 == 6 ? new(232, 232, 214) : new(206, 92, 84)), plan.At(x + i * 12, 120 + row * 19 + MathF.Abs(i) * 3, 6 - i * i * 0.5f), new Vector3(0.8f, 1.2f, 0.7f));
    }
}
