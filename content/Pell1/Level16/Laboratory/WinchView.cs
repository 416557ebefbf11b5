/*
 * Builds the close view of the winch, the long way to open the last door, together with the
 * pictures it needs. AtWinch lays out one row of steps: chain, gear and bolt through its local
 * Comes, then the crank. Each part starts hidden and fades in when the player drops it on its
 * place. The crank's step also ends this way: it hides the shut door and shows the free one.
 * WinchView models the set and hands out each part as its own painting, so that AtWinch can show
 * it separately.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>Chain, wheel, bolt and crank: then a door goes up, two rooms away.</summary>
    private void AtWinch(InteractionState way, ZoomShot door, Thing leaf, Thing free, Thing ajar)
    {
        var winch = ZoomShot(39, laboratory.Area("winch", 284, 664, 160, 186).Says(Line(49)).NotOn(script.dynOptB, "Pell_L16_NotNeeded").Until(way, "Pell_L16_WinchRests"), WinchView.Ground);
        // With inOrder the sequence of the calls below counts: chain, gear, bolt, crank. A further
        // part has to be added at its place in that row.
        var build = StepsIn(27, winch, inOrder: true);
        Comes(Chain, WinchView.ChainOnTheDrum, 49);
        Comes(Gear, WinchView.GearOnTheShaft, 50);
        Comes(Bolt, WinchView.BoltInItsHole, 51);
        // Who winds wonders about the warm stove, too, as long as the door is shut.
        var tooFar = laboratory.Group("stove too far from the door");
        way.Shows(tooFar.Area("tiled stove, too far", 1128, 420, 142, 388).Says(Line(74)).Hidden());
        var crank = winch.Part(WinchView.CrankOnTheSquare).Hidden();
        laboratory.FromAfar(243, 691, width: 228, crank);
        // The clip turns the crank by scaling its height to -1 and back, which flips it about this
        // pivot. With the pivot in the middle it would turn over on the spot and not swing.
        crank.Object.Box!.MovePivot(new(0.5f, 0.1f));
        build.Drop(Crank, WinchView.CrankOnTheSquare).Says(Line(72)).Sounds(HouseSounds.MetalClang)
            .Plays(3, clip =>
            {
                clip.Appear(crank, until: 0.25f);
                // The first half runs from 0.5 to 0.9, the sixth from 2.5 to 2.9, just inside the
                // clip's 3 seconds. Even halves go to -1 and odd ones to 1, so an even count
                // leaves the crank as it was painted.
                for (var half = 0; half < 6; half++)                  // seen from its side, a crank goes up and down
                    clip.Scale(crank, new Vector2(1, half % 2 == 0 ? -1 : 1), 0.5f + half * 0.4f, 0.9f + half * 0.4f, Ease.InOutSine).At(0.5f + half * 0.4f, Sound(HouseSounds.GearTurns).Play);
            })
            .Hides(winch, door, leaf, tooFar).Shows(free, ajar).ThenCloses(1).TellsOf(store, Line(53));

        void Comes(int thing, Painting place, int line)
        {
            var part = winch.Part(place).Hidden();
            laboratory.FromAfar(243, 691, width: 228, part);
            build.Drop(thing, place).Says(Line(line)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(part, until: 0.3f));
        }
    }
}

/// <summary>The long way through a door. Each part that is missing has left its shape.</summary>
internal sealed class WinchView() : SmallSet(LabLight.Cabin, centimetre: 10.5f, above: 8, far: 210)
{
    private const float Floor = 36, Axle = Floor + LabFurniture.Axle;

    /// <summary>
    /// Static members are set from top to bottom, so View must stay above the paintings made from
    /// it.
    /// </summary>
    private static readonly WinchView View = new();
    public static Painting Ground { get; } = View.Background("winch-view");
    public static Painting ChainOnTheDrum { get; } = View.Part("chain-on-the-drum");
    public static Painting GearOnTheShaft { get; } = View.Part("gear-on-the-shaft");
    public static Painting BoltInItsHole { get; } = View.Part("bolt-in-its-hole");
    public static Painting CrankOnTheSquare { get; } = View.Part("crank-on-the-square");

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 370, 700);

    protected override void Build(Set set)
    {
        set.Boards(LabFurniture.Wood.Lit(-0.14f), 0, Floor, 0, 130, 60, 5, 4);
        set.Put(LabFurniture.Winch, 0, Floor, 0);
        set.Put(Finds.OilCan, -54, Floor, 10, 30);
        set.Put(Finds.Boot, 54, Floor, -14, -30);
        set.Apart("chain-on-the-drum", new(c =>
        {
            // Seven loops, 5.2 apart, from -20 to 11.2 along the axle. 23 points make 22 steps, so
            // the last point falls on the first and closes the loop.
            for (var turn = 0; turn < 7; turn++)
                using (c.At(-20 + turn * 5.2f, Axle, 0, 90, 0, 0))
                    c.Chain(LabFinds.Iron.Lit(turn % 2 * 0.08f), 1.9f, [.. Enumerable.Range(0, 23).Select(i => MathF.SinCos(i * MathF.Tau / 22)).Select(at => new Vector3(at.Sin * 10.8f, at.Cos * 10.8f, 0))]);
            // Heights grow downwards, so this end leaves beside the last loop and runs up and away
            // to the back.
            c.Chain(LabFinds.Iron, 1.9f, new(12, Axle - 10, 3), new(12, -34, -8), new(12, -60, -20));
        }), 0, 0, 0);
        set.Apart("gear-on-the-shaft", LabFinds.Gear, 38, Axle + 11 * 1.05f, 0, 66, scale: 1.05f);
        set.Apart("bolt-in-its-hole", LabFinds.Bolt, 26, Axle + 17, -7, nod: 90, scale: 1.15f);
        set.Apart("crank-on-the-square", HouseFinds.Crank, 54, Axle + 4, -10, 90);
    }
}
