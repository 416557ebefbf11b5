using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>In case of smoke, everybody walks to the flagpole.</summary>
    private void AtRedDoor()
    {
        var shut = front.Part(IceFrontRoom.DoorShut);
        var door = front.Area("red door", 1150, 405, 160, 250).Says(Line(0)).Refuses(Line(0)).Refuses("Pell_L16_DumbDoor", Box);
        var empty = front.Part(IceFrontRoom.EmptyWindow).Hidden();
        var enter = front.Way("into the corridor", corridor, 1150, 405, 160, 250).Hidden();
        var crew = front.Part(IceFrontRoom.CrewOutside).Talks().Says(Line(47)).Refuses(Line(47)).Hidden();
        var hatch = ZoomShot(6, front.Area("wood hatch", 1362, 454, 102, 96), WoodHatch.Ground).Greets(Line(8)).Refuses(Line(8));
        var logs = hatch.Part(WoodHatch.LogsInside).Hidden();
        StepsIn(7, hatch).Drop(WetWood, WoodHatch.LogsInside.Area).Later().Says(Line(8)).Quietly().SaysFirst(Line(56)).Sounds(StationSounds.WoodHisses)
            .Plays(1.6f, clip => clip.Appear(logs, 0, 0.3f)).Hides(hatch, door, shut, eight).Shows(enter, crew, empty).ThenCloses().Started.Calls(script.Bg3EnterCut);
    }
}

/// <summary>The dining-room stove, as it is fed from outside. A plate explains it to whoever came for the ice only.</summary>
internal sealed class WoodHatch() : IceView(1410, 520, centimetre: 8.4f, above: 8, far: 190)
{
    private static readonly Material Soot = new(new(28, 20, 26), Grain.Stone, 1, 0.6f) { IsMatt = true }, Ash = new(new(84, 66, 62), Grain.Wood, 1, 0.6f), Ember = new(new(240, 104, 44), Grain.None) { Glow = 0.1f };

    private static readonly WoodHatch View = new();
    public static Painting Ground { get; } = View.Background("wood-hatch-near");
    public static Painting LogsInside { get; } = View.Part("logs-in-the-stove");

    protected override void Build(Set set)
    {
        var (mouth, box) = (new Vector3(8, 4, -20), new Vector3(54, 38, 60));
        set.Shape(c =>
        {
            c.Block(IceClay.Hull, new(0, 0, -26), new(200, 140, 12), 1);
            c.Block(Soot, mouth, box, 3, cut: true);
            for (var i = 0; i < 11; i++)
                c.Ball(IceClay.Hull.Lit(0.18f), new(-46, i * 11 - 55, -19.6f), 1.6f);
            c.Block(IceClay.Stripe, new(0, 40, -19), new(200, 8, 4), 1.4f);
        });
        set.Shape(c =>
        {
            c.Block(IceClay.Iron, new(8, 4, -14), new(74, 58, 14), 4);
            c.Block(Soot, mouth, box, 3, cut: true);
            c.Bolts(Brass, new(8, 4, -7), 64, 48, 2.6f);
        });
        set.Shape(c =>
        {
            // Bricks, black from many winters, and a fire that is nearly out.
            for (var row = 0; row < 6; row++)
                for (var i = -1; i < 5; i++)
                    c.Block(Soot.Lit((row * 3 + i * 5) % 4 * 0.05f), new(i * 14 - 13 + row % 2 * 7, 20 - row * 7, -60), new(13.4f, 6.4f, 6), 1.2f);
            c.Block(Soot.Lit(-0.5f), new(8, 4, -65), new(70, 46, 6), 1);
            foreach (var side in new[] { -1, 1 })
                c.Block(Soot, new(8 + side * 30, 4, -42), new(5, 42, 38), 1);
            c.Block(Soot.Lit(0.06f), new(8, 25, -40), new(60, 4, 44), 1);
            for (var i = 0; i < 26; i++)
                c.Ball(i % 3 == 0 ? Ash : Ember.Lit(i % 4 * 0.08f - 0.2f), new(8 + (i * 0.618f % 1 - 0.5f) * 42, 22.6f, -44 + i * 0.367f % 1 * 16), new Vector3(2.2f + i % 3, 1.8f + i % 2, 2.4f));
            c.Rod(Ash, 3, 2.6f, 0, new(-10, 20, -38), new(10, 17, -42));
            c.Rod(Ash, 2.6f, 3, 0, new(28, 20, -36), new(8, 18, -44));
            foreach (var (x, size) in new[] { (-4f, 3.4f), (9, 5.4f), (21, 3.8f) })
                c.Flame(new(x, 18, -43), size, light: 0.12f);
        });
        set.Shape(c =>
        {
            // The flap, let down.
            using (c.At(8, 25, -6, 0, -62))
            {
                c.Block(IceClay.Iron.Lit(0.1f), new(0, 13, 0), new(52, 26, 3), 1.6f);
                c.Bend(Brass, 1.4f, 1.4f, 0, new(-7, 21, 1.6f), new(-5, 21, 5), new(5, 21, 5), new(7, 21, 1.6f));
            }
            foreach (var side in new[] { -1, 1 })
                c.Chain(Brass, 1.3f, new(8 + side * 30, 2, -6), new(8 + side * 24, 34, 13));
        });
        // Wood, a flame, and smoke over the house.
        set.Shape(c =>
        {
            using var plate = c.At(8, -39, -18);
            c.Block(Glaze(new(204, 194, 168)), default, new(66, 18, 2), 1);
            var ink = Glaze(new(58, 70, 108));
            using (c.At(-23, 6.2f, 1.2f, 20, 8, scale: 0.6f))
                c.Put(Finds.Firewood);
            foreach (var x in new[] { -8f, 13 })
                c.Cut(ink, FormattableString.Invariant($"M{x - 5} -1L{x} -1L{x} -4L{x + 5} 0L{x} 4L{x} 1L{x - 5} 1Z"), 3, 0.3f);
            using (c.At(2.6f, 6, 1))
                c.Cut(Glaze(new(238, 120, 46)), "M0 0C-5 -2 -4 -6 -1.4 -8C-1.4 -10 0.6 -11 0.6 -13C5 -9 5 -2 0 0Z", 2, 0.3f);
            using (c.At(25, 1.4f, 1, scale: 0.44f))
                DiningRoom.Smoke(c);
        });
        set.Put(Finds.Glove, -66, 56, -10, 10, scale: 1.3f);
        set.Apart("logs-in-the-stove", HutFinds.WetWood, 8, 22, -24, 12, scale: 0.95f);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(700, 500, 170, new(255, 180, 90), 0.5f);
        p.Glow(700, 560, 330, new(255, 110, 50), 0.3f);
    });
}
