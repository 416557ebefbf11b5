/*
 * Builds the locked way into the scrapyard and its close-up. Two steps run in order: a click sends
 * the lizard off, then the gate key opens the padlock. The second step hides the close-up and
 * shows the open gate with the way through, which AtGate keeps in the shared field toScrapyard.
 * The Gate class models the picture, with the lizard as a part of its own so that it can be moved.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtGate()
    {
        var guard = station.Part(StationRoom.Lizard);
        var open = station.Part(StationRoom.GateOpen).Hidden();
        toScrapyard = LeadsOn(station.Way("into the scrapyard", scrapyard, 215, 330, 190, 330), 0).Sounds(HouseSounds.Footstep1)
            .Hidden();
        // The close-up covers the same rectangle as the way into the scrapyard, so unlocking must
        // hide one as it shows the other.
        var gate = ZoomShot(0, station.Area("gate", 215, 330, 190, 330), Gate.Ground);
        gate.Area("hubcap on the gate", 885, 348, 256, 257).Says("Pell_L6_GateHubcap");
        var unlock = StepsIn(0, gate, inOrder: true);
        var padlock = SKRectI.Create(460, 420, 350, 400);
        var lizard = gate.Part(Gate.Lizard).Says(Line(0));
        // The target is reckoned from where the lizard lies, so moving it in Build keeps the
        // length of its run. Box must exist by now.
        var away = lizard.Object.Box!.Offset + new Vector2(720, 60);
        // The fade from 0.7 to 1 s begins during the run, which ends at 0.9 s. The guard in the
        // station view goes as well, so both views agree.
        unlock.Click(lizard).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Move(lizard, away, 0.1f, 0.9f, Ease.InQuad).Vanish(lizard, 0.7f, 1))
            .Hides(guard);
        unlock.Drop(GateKey, padlock).Says(Line(1)).Sounds(HouseSounds.LockOpens).Hides(gate).Shows(open, toScrapyard)
            .ThenCloses();
    }
}

/// <summary>Corrugated iron, a chain, a padlock. Somebody lies on it.</summary>
internal sealed class Gate() : SmallSet(DesertLight.Noon, centimetre: 12, above: 6, far: 170)
{
    private static readonly Gate View = new();
    public static Painting Ground { get; } = View.Background("gate-close-up");
    public static Painting Lizard { get; } = View.Part("gate-lizard");

    protected override void Build(Set set)
    {
        Material tin = new(new(92, 152, 164), Grain.Metal, 1, 0.5f, 0.15f), iron = Material.Iron.Lit(0.2f);
        set.Shape(c =>
        {
            // The rods stand 4.5 apart from -57 to 55.5. Leaving out 12 and 13 opens a gap between
            // -7.5 and 6, through which the dark block behind shows. Rods 0 and 14 each begin a
            // wing and get 0 instead of 0.6.
            for (var i = 0; i < 26; i++)
                if (i is not 12 and not 13)
                    c.Rod(tin.Lit(i % 4 * 0.03f - 0.05f), 2.5f, 2.5f, i is 0 or 14 ? 0 : 0.6f,
                        new(-57 + i * 4.5f, -46, -8), new(-57 + i * 4.5f, 46, -8));
            c.Block(Makings.Dark, new(0, 0, -11), new(12, 100, 1), 0.3f);
            foreach (var (x, y) in new[] { (-40f, 18f), (-22, -30), (30, 26), (46, -8) })
                c.Blush(tin, new(160, 84, 48, 190), new(x, y, -6), 8);
        });
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(iron, new(side * 8.4f, 0, -3), new(5, 100, 3), 0.8f);
                foreach (var y in new[] { -24f, 30 })
                {
                    c.Block(iron.Lit(-0.08f), new(side * 34, y, -4), new(48, 5, 2), 0.7f);
                    for (var i = 0; i < 4; i++)
                        c.Ball(Material.Steel, new(side * (14 + i * 13), y, -2.6f), new Vector3(1, 1, 0.7f));
                }
                // Each post carries a loop that reaches forward to depth 3, where the chain's two
                // ends meet it.
                c.Bend(iron.Lit(0.1f), 1.2f, 1.2f, 0, new(side * 8.4f, -3, -2), new(side * 8.4f, -3, 3),
                    new(side * 8.4f, 3, 3), new(side * 8.4f, 3, -2));
            }
            c.Chain(Material.Steel, 2.6f, new(-9, 0, 3), new(-4, 7, 5), new(0, 9, 5.6f), new(4, 7, 5), new(9, 0, 3));
            c.Chain(Material.Steel, 2.6f, new(-9, 1, 4), new(-12, 12, 4), new(-11, 20, 4));
            // The touch area in AtGate is laid over this by hand: 2 × 10.8 × 12 is about 259,
            // against its width of 256.
            DesertThings.Hubcap(c, new(32.5f, 4.2f, -3), 10.8f, new(206, 62, 50));
        });
        set.Put(Finds.Padlock, 0.8f, 28, 6, scale: 1.75f);
        set.Apart("gate-lizard", DesertThings.Lizard, 2.4f, 8.6f, 8, turn: 12, roll: -6, scale: 0.9f);
    }
}
