/*
 * Wins the octopus's drop in four steps that must follow in order: sea water from the jug, the
 * curtain, the vial, the plasters. Octopus opens the close-up from the picture it is given and
 * returns the drop, which BehindTheGate wires to the rest. Each step swaps one still picture for
 * the next, and TubWithCurtain supplies these, all modelled around the same tub. The clips hide
 * the moment of each swap.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>First his water, then a curtain, then one arm. The other seven have seen it.</summary>
    private Collectable Octopus(Thing far)
    {
        var view = ZoomShot(48, far, TubWithCurtain.Ground).Refuses("Pell_L24_ColdSalt", Salt);
        var ask = StepsIn(31, view, inOrder: true);
        // One picture of him for each stage, and only the first is visible at the start.
        var (fresh, salty, behind, all) = (view.Part(TubWithCurtain.InFreshWater), view.Part(TubWithCurtain.InSeaWater).Hidden(), view.Part(TubWithCurtain.OneArm).Hidden(), view.Part(TubWithCurtain.EightArms).Hidden());
        var (open, drawn) = (view.Part(TubWithCurtain.CurtainOpen), view.Part(TubWithCurtain.CurtainDrawn).Hidden());
        view.Greets(Line(36), of: fresh);
        open.Says("Pell_L24_TubCurtain");
        salty.Says("Pell_L24_TubCurtain");
        all.Says("Pell_L24_After_1");
        var curtain = view.Area("curtain to be drawn", TubWithCurtain.CurtainOpen.Area).Hidden();
        // A second copy of the open curtain. The first is hidden for good when the curtain is
        // drawn; this one appears once the plasters are on.
        var again = view.Part(TubWithCurtain.CurtainOpen).Hidden();
        // The duck itself is part of the ground, so these pixels must follow if it is moved in
        // Build. The second area replaces the first when the water has turned to sea.
        var (duck, afloat) = (view.Area("duck", 1136, 500, 96, 96).Says("Pell_L24_Duck"), view.Area("duck at sea", 1136, 500, 96, 96).Says("Pell_L24_DuckAtSea").Hidden());
        // Looks like the drop and stands in the same place, but only speaks. The last step
        // replaces it with the one that can be taken.
        var vial = view.Part(TubWithCurtain.Drop).Hidden();
        vial.Says("Pell_L24_FirstAPlaster");
        var drop = view.Collectable(OctopusDrop, TubWithCurtain.Drop).Hidden();
        var (stream, jug) = (view.Part(TubWithCurtain.SeaPours, 674, 124).Hidden(), AsInTheBar(view, Jug, SKRectI.Create(684, 50, 200, 200)).Hidden());
        // The water changes at 1.5, while the stream still runs. Only now is the area for the
        // curtain shown, so it can't be touched earlier.
        ask.Drop(Jug, SKRectI.Create(260, 260, 640, 460)).Says(Line(36)).Refuses("Pell_L24_ColdSalt", Salt).Sounds(WinterSounds.Pours).Plays(2.4f, clip => clip.Appear(jug, 0, 0.2f).Turn(jug, 62, 0.2f, 0.7f).Appear(stream, 0.6f, 0.8f).Vanish(stream, 1.5f, 1.7f).Turn(jug, 0, 1.6f, 2).Vanish(jug, 1.9f, 2.3f).Hide(fresh, 1.5f).Show(salty, 1.5f)).Hides(fresh, duck).Shows(salty, curtain, afloat);
        // A shift from 0 to 0 sets the starting place, 260 to the side, before the curtain is
        // shown at 0.1. He changes to the one-armed picture at 0.7, when the cloth has arrived in
        // front of him.
        ask.Click(curtain).Sounds(HouseSounds.Cloth).Plays(1.8f, clip => clip.Hide(open, 0.1f).Show(drawn, 0.1f).Shift(drawn, 260, 0, 0, 0).Shift(drawn, 0, 0, 0.1f, 0.7f).Hide(salty, 0.7f).Show(behind, 0.7f)).Hides(curtain, open, salty).Shows(drawn, behind);
        // The vial starts offset by -62 and 320, waits there until 0.9, and is in its place by
        // 1.4.
        ask.Drop(Vial, SKRectI.Create(260, 180, 640, 540)).Says(Line(34)).SaysFirst("Pell_L24_Wrong_2").Refuses("Pell_L24_ColdSalt", Salt).Sounds(HouseSounds.WaterDrop).Plays(1.5f, clip => clip.Show(vial).Shift(vial, -62, 320, 0, 0).Shift(vial, 0, 0, 0.9f, 1.4f));
        ask.Drop(Plasters, SKRectI.Create(260, 180, 640, 540)).Says(Line(37)).Refuses("Pell_L24_ColdSalt", Salt).Sounds(HouseSounds.Cloth).Hides(drawn, behind, vial).Shows(all, again, drop);
        return drop;
    }
}

/// <summary>He knows what is proper: there is a curtain, and he would like it drawn.</summary>
internal sealed class TubWithCurtain() : DenView(centimetre: 5.1f, above: 9, floor: 62)
{
    /// <summary>
    /// Where the tub stands, and the height of the curtain rail. Up is negative.
    /// </summary>
    private const float X = -14, Z = 6, Rail = -78;

    private static readonly Material Cloth = new(new(232, 226, 206), Grain.Cloth, 1, 0.5f);

    private static readonly TubWithCurtain View = new();
    public static Painting Ground { get; } = View.Background("tub-with-a-curtain");
    public static Painting InFreshWater { get; } = View.Part("octopus-in-fresh-water");
    public static Painting InSeaWater { get; } = View.Part("octopus-in-sea-water");
    public static Painting OneArm { get; } = View.Part("octopus-behind-his-curtain");
    public static Painting EightArms { get; } = View.Part("octopus-with-eight-plasters");
    public static Painting CurtainOpen { get; } = View.Part("curtain-open");
    public static Painting CurtainDrawn { get; } = View.Part("curtain-drawn");
    public static Painting Drop { get; } = View.Part("drop-of-the-octopus");

    public static Painting SeaPours { get; } = Cutout.Of("sea-pours", 60, 270, p =>
    {
        using var way = Paths.Parse("M34 8C24 60 30 150 28 262");
        // A broad dark line and a narrow bright one on the same path give the stream its shine.
        p.Line(way, new(58, 140, 182), 17);
        p.Line(way, new(150, 212, 232), 5);
    });

    protected override void Build(Set set)
    {
        Den(set, moon: 96, wide: 330);
        Crate(set, 100, 16);
        set.Shape(c =>
        {
            foreach (var x in new[] { -92f, 70 })
                c.Rod(Brass, 1.8f, 1.8f, 0, new(x, Floor, Z + 16), new(x, Rail, Z + 16));
            c.Rod(Brass, 1.8f, 1.8f, 0, new(-92, Rail, Z + 16), new(70, Rail, Z + 16));
        });
        set.Put(Finds.RubberDuck, 108, Floor - 32, 10, -30, scale: 0.9f);
        set.Apart("octopus-in-fresh-water", TubOnWheels.Bathing(TubOnWheels.FreshWater, new(1.4f, -0.4f, 1.4f, Smile: -0.8f), deep: 3), X, Floor, Z);
        set.Apart("octopus-in-sea-water", TubOnWheels.Bathing(TubOnWheels.SeaWater, new(2.4f, -0.6f, 3), deep: 3), X, Floor, Z);
        // The arm comes out beyond the cloth: its tip is at -14 + 78 = 64, while the drawn curtain
        // ends near 33. It also lies in front, at z 38 against 22.
        set.Apart("octopus-behind-his-curtain", TubOnWheels.With(TubOnWheels.SeaWater, c => Kit.Octopus.Reaches(c, new(0, 0, 1), new(26, -42, 8), new(50, -54, 10), new(72, -58, 16), new(86, -70, 24), new(90, -84, 30), new(82, -90, 32), new(78, -83, 32))), X, Floor, Z);
        set.Apart("octopus-with-eight-plasters", TubOnWheels.With(TubOnWheels.SeaWater, Proud), X, Floor, Z);
        set.Apart("curtain-open", Curtain(4.4f), 48, Rail, Z + 16);
        // Nine rings span eight folds: 8 * 13.4 = 107.2, from -74 to about 33, across the tub at
        // -14. Open, at 4.4, they span 35.2, from 48 to about 83.
        set.Apart("curtain-drawn", Curtain(13.4f), -74, Rail, Z + 16);
        set.Apart("drop-of-the-octopus", WinterFinds.OctopussDrop, 88, Floor - 32, 24, scale: 1.15f);
    }

    /// <summary>One needed it. It would have been unfair.</summary>
    private static void Proud(Clay c)
    {
        using (c.At(0, -38, 0))
            c.Put(Kit.Octopus.With(new(Lash: 1)));
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
            {
                // Each side has four arms. The tips rise to -66, -92, -92 and -87 while moving
                // outwards from 17 to 68, so they don't cover each other.
                Vector3 from = new(side * (8 + i * 2), -42, 10 - i * 5), tip = new(side * (17 + i * 17), -66 - (i is 1 or 2 ? 26 : i * 7), 32 - i * 9);
                // The midpoint, pushed outwards and up, so that the arm bends instead of running
                // straight.
                var bow = Vector3.Lerp(from, tip, 0.5f) + new Vector3(side * 7, -9, 4);
                Kit.Octopus.Reaches(c, new(0, 0, 1), from, bow, tip, tip + new Vector3(side * 5, -9, 2), tip + new Vector3(side * 11, -6, 2));
                using var there = c.At(tip.X, tip.Y, tip.Z + 4.4f, side * 6, 0, side * 46, 1.6f);
                c.Put(WinterFinds.Strip);
            }
    }

    /// <summary>It hangs from its rail, with fish on it, since somebody meant well.</summary>
    private static Sculpture Curtain(float fold) => new(c =>
    {
        const int folds = 9;
        for (var i = 0; i < folds; i++)
            c.Ring(Brass, new(i * fold, 0, 0), 2.6f, 0.6f);
        // Seventeen rods at half a fold each: the even ones stand forward and the odd ones 2.4 or
        // more behind, which makes the pleats.
        for (var i = 0; i < folds * 2 - 1; i++)
            c.Rod(Cloth.Lit(i % 2 * 0.06f - 0.03f), fold * 0.3f + 0.6f, fold * 0.36f + 1, i == 0 ? 0 : 2, new(i * fold / 2, 0, i % 2 * -2.4f), new(i * fold / 2, 108, i % 2 * -3));
        // Cuts the round ends of the rods away, leaving cloth from 3 to 103. Twelve folds is wider
        // than the eight there are, so the cut passes both edges.
        foreach (var (y, high) in new[] { (-6f, 18f), (114, 22) })           // its edges are straight
            c.Block(Cloth, new(fold * 4, y, 0), new(fold * 12, high, 40), cut: true);
        // Each x is a whole number of folds, such as 26.4 = 6 * 4.4 or 53.6 = 4 * 13.4, so the
        // fish sit on the pleats that stand forward. A new fold needs new places here.
        foreach (var (x, y) in fold < 8 ? [(8.8f, 24f), (26.4f, 38), (17.6f, 60)] : new[] { (13.4f, 26f), (53.6f, 36), (93.8f, 24), (26.8f, 60), (67, 70), (107.2f, 54) })
            c.Sign(Glaze(new(70, 140, 186)), "circling-fish", c.Skin(new(x, y, -2), Vector3.UnitZ) + new Vector3(0, 0, 1), 10.6f, 2.4f);
    });
}
