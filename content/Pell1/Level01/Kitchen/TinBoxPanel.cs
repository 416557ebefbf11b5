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
        herb.Below(fuse);
        var lid = box.Part(TinBoxPanel.Lid);
        var hole = TinBoxPanel.ScrewHole;
        Thing[] holes =
            [.. TinBoxPanel.Screws.Select(at => box.Part(hole, at.X - hole.Width / 2, at.Y - hole.Height / 2).Hidden())];
        var tool = box.Part(TinBoxPanel.ScrewdriverAtWork, 0, 0).Hidden();
        tool.Object.Box!.MovePivot(new(0.5f, 1));
        unscrew.Plays(3, clip =>
        {
            clip.Show(tool);
            for (var i = 0; i < holes.Length; i++)
            {
                var (start, (x, y)) = (i * 0.6f, TinBoxPanel.Screws[i]);
                clip.Move(tool, new(x, -y), start, start + (i == 0 ? 0 : 0.15f)).Turn(tool, 30, start, start)
                    .Turn(tool, 62, start + 0.15f, start + 0.3f).Turn(tool, 30, start + 0.3f, start + 0.45f)
                    .Appear(holes[i], start + 0.45f, start + 0.5f)
                    .At(start + 0.1f, Sound(HouseSounds.LockNotch).Play);
                clip.Vanish(holes[i], 2.6f);
            }
            clip.Vanish(tool, 2.4f, 2.5f).Show(herb).Show(fuse).Vanish(lid, 2.6f);
        }).Hides([lid, tool, .. holes]).Shows(fuse, herb);
    }
}

/// <summary>The tin box, open: paper on its bottom.</summary>
internal sealed class TinBoxPanel : ItemPanel
{
    private static readonly SKRect Box = new(210, 150, 1050, 710);

    /// <summary>Where the four screws of the lid sit.</summary>
    public static readonly (int X, int Y)[] Screws = [(258, 197), (1002, 197), (1002, 662), (258, 662)];

    private static readonly TinBoxPanel View = new();
    public static Painting Ground { get; } = View.Background("tin-box-panel");
    /// <summary>The sprig under the fuse.</summary>
    public static Painting Hawthorn { get; } = View.Part("tin-box-panel-hawthorn");
    /// <summary>The fuse on the sprig.</summary>
    public static Painting Fuse { get; } = View.Part("tin-box-panel-fuse");
    /// <summary>Its lid with four screws.</summary>
    public static Painting Lid { get; } = View.Part("tin-box-panel-lid");
    /// <summary>What a screw leaves in the lid.</summary>
    public static Painting ScrewHole { get; } = Cutout.Of("screw-hole", 90, 90, p =>
    {
        using var seat = Paths.Circle(45, 45, 36);
        p.Form(seat, Material.Steel.Lit(-0.2f), 4);
        using var hole = Paths.Circle(45, 45, 17);
        p.Fill(hole, Tone.Shade);
        p.Hollow(hole, 8);
    });
    /// <summary>With its tip at the middle of the upper edge.</summary>
    public static Painting ScrewdriverAtWork { get; } =
        Cutout.Of("screwdriver-at-work", 120, 440, p => p.Put(Items.Screwdriver, 60, 424, 420, Footing.Free));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shadow(Box, 26, 0.8f, 50);
            p.Form(Box, Material.Steel.Lit(0.04f), 50);
            var inside = Box.Shrink(30);
            p.Shape(inside, Material.Steel.Lit(-0.4f), 34);
            p.Form(inside.Shrink(14), Material.Parchment.Lit(-0.06f), 22);
            p.Hollow(inside, 60, 34);
            p.Sink(inside, 7, 34);
        });
        s.Apart("tin-box-panel-hawthorn", p => p.Put(Items.Hawthorn with { Turn = 62 }, 616, 590, 330, Footing.Hanging));
        s.Apart("tin-box-panel-fuse", p => p.Put(Items.Fuse with { Turn = -16 }, 650, 476, 76, Footing.Hanging));
        s.Apart("tin-box-panel-lid", p => p.Put(Items.TinBox, 630, Box.Bottom + 6, Box.Height + 14, Footing.Lying));
    }
}
