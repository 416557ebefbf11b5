using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtLadderInNettles()
    {
        var ladder = orchard.Part(OrchardRoom.OldLadder);
        orchard.Part(OrchardRoom.NettlesFar).Says("Pell_L8_Nettles");
        var nettles = ZoomShot(19, orchard.Area("old ladder", 226, 650, 190, 250), LadderInNettles.Ground);
        nettles.Area("nettles", 0, 340, 1260, 520).Says("Pell_L8_Nettles");
        nettles.Collectable(OldLadder, LadderInNettles.NettlesLadder).Hides(ladder);
    }

    private void LadderPanel()
    {
        var panel = Container(3, OldLadder, BarPanels.Ground);
        var mend = StepsIn(32, panel, inOrder: true);
        var old = panel.Group("old ladder");
        var frame = old.Part(BarPanels.PanelLadder);
        var (rungs, nails) = (old.Part(BarPanels.PanelRungs).Hidden(), old.Part(BarPanels.PanelNails).Hidden());
        var ladder = Empties(OldLadder, panel.Collectable(Ladder, BarPanels.PanelWholeLadder).Hidden());
        var gaps = SKRectI.Create(420, 210, 420, 440);
        var turn = panel.Area("ladder to turn over", 60, 230, 1140, 400).Hidden();
        mend.Drop(Rungs, gaps).Says(Line(37)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.5f, clip => clip.Appear(rungs))
            .Shows(turn).Completed.Says("Pell_L8_TurnOver");
        mend.Click(turn).Says("Pell_L8_TurnOver").Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.7f, clip => clip.Tilt(old, new Vector2(180, 0), ease: Ease.InOutSine))
            .Hides(turn);
        mend.Drop(Nails, gaps).Says(Line(38)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(nails));
        mend.Drop(Hammer, gaps).Says(Line(39)).Hides(old).Shows(ladder).Plays(1.5f, clip =>
        {
            for (var blow = 0; blow < 4; blow++)
                clip.At(0.1f + blow * 0.32f, Sound(InterfaceSounds.WoodKnock).Play)
                    .Shift(frame, 0, -6, 0.1f + blow * 0.32f, 0.16f + blow * 0.32f)
                    .Shift(frame, 0, 0, 0.16f + blow * 0.32f, 0.3f + blow * 0.32f);
        });
        NotTogether(OldLadder, Rungs, Line(37));
    }
}

/// <summary>An old ladder, and nettles that have grown fond of it.</summary>
internal sealed class LadderInNettles() : CloseUp(GardenLight.Orchard)
{
    private static readonly LadderInNettles View = new();
    public static Painting Ground { get; } = View.Background("ladder-in-nettles-close-up");
    public static Painting NettlesLadder { get; } = View.Part("nettles-ladder");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(new SKRect(0, 0, 1260, 560), new(new(222, 216, 186), Grain.Plaster));
            p.Blend(new SKRect(0, 520, 1260, 860), new(150, 184, 84), new(96, 134, 62));
            Nettles(p, 34, 0);
        });
        s.Apart("nettles-ladder", p =>
        {
            p.Put(new Prop(OrchardThings.Ladder(false)) { Turn = 66 }, 630, 900, 960, Footing.Free);
            Nettles(p, 13, 5);
        });
    }

    private static void Nettles(Painter p, int count, int salt)
    {
        var dice = p.Dice(Whole, salt);
        for (var i = 0; i < count; i++)
        {
            var (x, height) = (1260f * (i + 0.5f) / count, dice.Between(220, salt == 0 ? 520 : 330));
            p.Line(x, 870, x + 12, 870 - height, new(92, 128, 66), 11);
            for (var leaf = 1; leaf < 6; leaf++)
                foreach (var side in new[] { 34f, 146 })
                    p.Leaf(x + 6, 870 - height * leaf / 5.4f, 110 - leaf * 12, side,
                        new SKColor(96, 146, 70).Lit(dice.Between(-0.15f, 0.2f)));
        }
    }
}
