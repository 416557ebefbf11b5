/*
 * Trades a slice of cheese for the slate a rat is sitting on. Rat first sets up the cutting of the
 * cheese in its own panel, then the gift of the slice, after which the rat bows and leaves, and
 * the slate can be looked at. ClaySlate models that close-up: four leaves pressed into clay, taken
 * from the shared leaf list, where the same first four count as right on the leaf board.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>He is polite, but he doesn't get up for nothing.</summary>
    private void Rat()
    {
        var panel = Container(5, Cheese, BarPanels.Ground);
        var cut = StepsIn(25, panel);
        var rest = panel.Part(BarPanels.PanelCutCheese).Hidden();
        var whole = panel.Part(BarPanels.PanelCheese);
        // Ties the slice to the cheese it comes from. It stays hidden until the knife has been
        // used.
        var slice = Empties(Cheese, panel.Collectable(CheeseSlice, BarPanels.PanelSlice).Hidden());
        // Whole and cut cheese change over at the same moment, 0.2, so the panel doesn't stand
        // empty between them.
        cut.Drop(CheeseKnife, BarPanels.PanelCheese).Says(Line(48)).Refuses("Pell_L8_SawnCheese", Saw).Sounds(GardenSounds.Snip)
            .Plays(0.7f, clip => clip.Vanish(whole, 0.2f).Appear(rest, 0.2f)).Shows(slice).Completed.Says("Pell_L8_KnifeStays");
        NotTogether(Cheese, CheeseKnife, Line(48));

        var prints = waterfall.Part(WaterfallRoom.LeavesOnSlate).Hidden();
        // Hidden along with the leaves on it, so the slate can't be opened while the rat is there;
        // his step shows both.
        var slate = ZoomShot(29, waterfall.Area("slate", 1120, 692, 178, 76).Hidden(), ClaySlate.Ground);
        slate.Refuses("Pell_L8_SlateStays").Greets(Line(53));
        var rat = waterfall.Part(WaterfallRoom.RatFar);
        // With the pivot on the edge, halfway across, the turn to 26 and back looks like a bow.
        rat.Object.Box!.MovePivot(new(0.5f, 0));
        // The rat must have the slice; the whole cheese only gets a reply. He straightens up by
        // 1.4, and just then he steps aside and the leaves begin to appear where he sat. He starts
        // fading at 2.1, while still on his way.
        StepsOn(26, rat).Drop(CheeseSlice).Says(Line(46)).Refuses("Pell_L8_WholeCheese", Cheese).Sounds(GardenSounds.RatThanks)
            .Hides(rat).Shows(slate, prints)
            .Plays(2.4f, clip => clip.Turn(rat, 26, 0.3f, 0.8f, Ease.InOutSine)
                .Turn(rat, 0, 1, 1.4f, Ease.InOutSine)
                .Shift(rat, 70, 30, 1.4f, 1.7f, Ease.OutQuad)
                .Shift(rat, 330, -60, 1.7f, 2.4f, Ease.InQuad).Vanish(rat, 2.1f)
                .Appear(prints, 1.4f, 1.8f))
            .Completed.Says("Pell_L8_RatBows");
    }
}

/// <summary>Four leaves pressed into clay, a little of their colour still in them.</summary>
internal sealed class ClaySlate() : WaterfallNear(centimetre: 13, above: 66)
{
    private static readonly ClaySlate View = new();
    public static Painting Ground { get; } = View.Background("clay-slate-close-up");

    protected override void Build(Set set)
    {
        var clay = new Material(new(196, 162, 130), Grain.Plaster, 1, 0.6f);
        set.Put(GardenClay.Turf(120, 96, 0, new(88, 130, 86), 5), 0, 8, 0);
        set.Shape(c =>
        {
            using (c.At(0, 5, 0, 3))
                c.Block(Slate.Of(Stone.Lit(0.04f)), default, new(84, 6, 50), 2.4f);
            // Lays the drawing plane flat on the stone, so that leaves and paw marks can be placed
            // by x and y as on a sheet.
            using (c.At(0, 1.4f, 0, -1, -90))
            {
                c.Block(clay, default, new(76, 40, 3), 1.4f);
                // Cuts the hollows for the leaves, 18 apart from -27 to 27 and tilted by 4 to
                // either side in turn.
                for (var i = 0; i < 4; i++)
                    using (c.At(-27 + i * 18, -3, 1.6f, 0, 0, i % 2 * 8 - 4, 0.165f))
                        c.Cut(clay, WaterfallThings.OutlineOf(i), 8, 1, 0.3f, cut: true);
                // He left his paw marks, very neatly.
                for (var i = 0; i < 6; i++)
                    foreach (var toe in new[] { -1f, 0, 1 })
                        c.Ball(clay, new(-27 + i * 11 + toe * 0.9f, 14 + i % 2 * 2 - MathF.Abs(toe) * 0.4f, 1.8f), 0.6f,
                            0.1f, cut: true);
            }
            // Repeats the positions and tilts of the hollows, so change both loops together. Scale
            // 0.15 against 0.165 leaves a narrow rim of clay showing around the leaf.
            for (var i = 0; i < 4; i++)
                using (c.At(0, 1.4f, 0, -1, -90))
                using (c.At(-27 + i * 18, -3, 0.6f, 0, 0, i % 2 * 8 - 4, 0.15f))
                {
                    // A little of a clay-like tone dulls the leaf; the third gets less of it, 0.1
                    // instead of 0.16, and keeps more of its own colour.
                    var colour = WaterfallThings.Leaves[i].Colour.Mix(new(190, 156, 126), i == 2 ? 0.1f : 0.16f);
                    c.Cut(new(colour, Grain.Paper, 1, 0.5f), WaterfallThings.OutlineOf(i), 5, 1.4f);
                    c.Rod(new(colour.Lit(-0.3f), Grain.Paper), 1.2f, 0.8f, 0, new(0, 40, 3), new(0, -30, 3));
                }
        });
        set.Put(GardenClay.FernBush(20, 3), -41, 8, -22);
        set.Put(GardenClay.FernBush(17, 5), 42, 8, 20);
        set.Put(Finds.Snail, 40, 7, -18, turn: 20, scale: 0.5f);
    }
}
