/*
 * Sets up the tin box whose lid is held by four screws, and paints it. Using the screwdriver on
 * the lid plays one clip that works through the screws, takes the lid away and leaves a sprig and
 * a fuse to collect. Lid, finds and background are cut from a single sculpture at one place and
 * scale, so they fit over each other.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void TinBoxFromTheAttic()
    {
        var box = Container(3, TinBox, TinBoxPanel.Ground);
        var unscrew = StepsIn(4, box).Drop(Screwdriver, TinBoxPanel.Lid).Says("Pell_L1_Inter_7").Sounds(HouseSounds.GearTurns);
        var herb = Empties(TinBox, box.Collectable(Hawthorn, TinBoxPanel.Hawthorn).Hidden());
        var fuse = box.Collectable(Fuse, TinBoxPanel.Fuse).Hidden();
        // Keeps the sprig beneath the fuse, as the two lie in the sculpture.
        herb.Below(fuse);
        var lid = box.Part(TinBoxPanel.Lid);
        var hole = TinBoxPanel.ScrewHole;
        // Screws gives middles, parts are placed by their corner, so half the picture is taken
        // off: (296, 163) becomes (241, 108).
        Thing[] holes =
            [.. TinBoxPanel.Screws.Select(at => box.Part(hole, at.X - hole.Width / 2, at.Y - hole.Height / 2).Hidden())];
        var tool = box.Part(TinBoxPanel.ScrewdriverAtWork, 0, 0).Hidden();
        // Puts the pivot at the middle of the upper edge, where the tip is painted, so moves and
        // turns act on the tip.
        tool.Object.Box!.MovePivot(new(0.5f, 1));
        unscrew.Plays(3, clip =>
        {
            clip.Show(tool);
            for (var i = 0; i < holes.Length; i++)
            {
                // A screw takes 0.6 seconds, so the four start at 0, 0.6, 1.2 and 1.8. The last
                // hole is there by 2.3, before the tool fades at 2.4.
                var (start, (x, y)) = (i * 0.6f, TinBoxPanel.Screws[i]);
                // Screws counts y downwards and the move counts it upwards, hence the minus. The
                // first move takes no time, so the tool begins at its screw; the others glide for
                // 0.15.
                clip.Move(tool, new(x, -y), start, start + (i == 0 ? 0 : 0.15f)).Turn(tool, 30, start, start)
                    .Turn(tool, 62, start + 0.15f, start + 0.3f).Turn(tool, 30, start + 0.3f, start + 0.45f)
                    .Appear(holes[i], start + 0.45f, start + 0.5f)
                    .At(start + 0.1f, Sound(HouseSounds.LockNotch).Play);
                // Holes are parts of their own, so they must go at 2.6 together with the lid or
                // they would hang in the air.
                clip.Vanish(holes[i], 2.6f);
            }
            clip.Vanish(tool, 2.4f, 2.5f).Show(herb).Show(fuse).Vanish(lid, 2.6f);
        }).Hides([lid, tool, .. holes]).Shows(fuse, herb);
    }
}

/// <summary>The tin box from above: a lid with four screws, and what lies under it on paper.</summary>
internal sealed class TinBoxPanel : OnTheTable
{
    private const float Centimetre = 38, Above = 72;
    /// <summary>
    /// Places in Box, counted from 0 in the order its outer Put calls come; the tin itself is 0.
    /// Reordering those calls means changing these numbers.
    /// </summary>
    private const int Sprig = 1, Spare = 2, Shut = 3;

    private static readonly SKPoint Place = new(630, 506);

    private static readonly Sculpture Box = new Sculpture(c =>
    {
        var tin = Material.Steel.Of(new(146, 160, 156)) with { Gloss = 0.5f };
        // Tin, hollow and paper are wrapped in one sculpture so they count as a single piece. The
        // cut comes before the paper, which lies inside it.
        c.Put(new(open =>
        {
            open.Block(tin, new(0, -5.4f, 0), new(21, 10.8f, 14), 1);
            open.Block(tin.Lit(-0.3f), new(0, -7, 0), new(19.4f, 12, 12.4f), 0.6f, cut: true);
            open.Block(Material.Parchment, new(0, -1.6f, 0), new(19, 1.6f, 12), 0.4f);
        }));
        using (c.At(-1, -3, 0.6f, scale: 0.72f))
            c.Put(Set.Lying(HouseFinds.Hawthorn, 78));
        using (c.At(3.4f, -3.4f, 2.6f, 14, scale: 0.5f))
            c.Put(HouseFinds.Fuse);
        c.Put(HouseFinds.TinBox);
    }).Seen(0, Above);

    /// <summary>Where the four screws of the lid sit.</summary>
    public static readonly (int X, int Y)[] Screws = [(296, 163), (964, 163), (964, 553), (296, 553)];

    /// <summary>
    /// Box has to be set before this, and this before the paintings below, since static fields are
    /// filled in the order of the text.
    /// </summary>
    private static readonly TinBoxPanel View = new();
    public static Painting Ground { get; } = View.Background("tin-box-panel");
    /// <summary>The sprig under the fuse.</summary>
    public static Painting Hawthorn { get; } = View.Part("tin-box-panel-hawthorn");
    /// <summary>The fuse on the sprig.</summary>
    public static Painting Fuse { get; } = View.Part("tin-box-panel-fuse");
    /// <summary>The box, shut by its lid with four screws.</summary>
    public static Painting Lid { get; } = View.Part("tin-box-panel-lid");
    /// <summary>What a screw leaves in the lid.</summary>
    public static Painting ScrewHole { get; } = Cutout.Of("screw-hole", 110, 110, p =>
    {
        using var seat = Paths.Circle(55, 55, 50);
        p.Shape(seat, Material.Steel.Of(new(158, 170, 166)));
        using var hole = Paths.Circle(55, 55, 17);
        p.Fill(hole, Tone.Shade);
        p.Hollow(hole, 8);
    });
    /// <summary>With its tip at the middle of the upper edge.</summary>
    public static Painting ScrewdriverAtWork { get; } =
        Cutout.Of("screwdriver-at-work", 120, 440, p => p.Put(Items.Screwdriver, 60, 424, 420, Footing.Free));

    protected override void Arrange(Scenery s)
    {
        // The background is the open tin with paper alone, so nothing painted there remains when a
        // find is taken.
        s.OnBack(p => Put(p, Box.Without(Sprig, Spare, Shut)));
        s.Apart("tin-box-panel-hawthorn", p => Put(p, Box.Without(Spare, Shut).Only(Sprig)));
        s.Apart("tin-box-panel-fuse", p => Put(p, Box.Without(Sprig, Shut).Only(Spare)));
        s.Apart("tin-box-panel-lid", p => Put(p, Box.Without(Sprig, Spare).Only(Shut)));
    }

    /// <summary>
    /// The four pictures go through here, which keeps them at the same spot and size.
    /// </summary>
    private static void Put(Painter p, Sculpture seen) => p.PutAt(seen, Place.X, Place.Y, Centimetre, Footing.Lying);
}
