/*
 * Holds two small close-ups of the vault: a bench with a token between its slats, and a locked
 * fuse box with two valves. AtWaitingBench only offers things to look at and to collect. AtFuseBox
 * has one step, in which the square key swings the door open and uncovers the valves. WaitingBench
 * and FuseBoxView model what is seen, and their loose parts are matched by name between View.Part
 * and set.Apart.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtWaitingBench()
    {
        var bench = ZoomShot(38, vault.Area("bench", VaultRoom.Bench), WaitingBench.Ground).Greets(Line(55));
        bench.Area("newspaper with two holes", 170, 460, 320, 170).Says("Pell_L20_Holes");
        bench.Collectable(Token, WaitingBench.Token);
    }

    private void AtFuseBox()
    {
        var far = vault.Part(VaultRoom.OpenFuses).Hidden();
        var fuses = ZoomShot(39, vault.Area("fuse box", VaultRoom.FuseAt), FuseBoxView.Ground);
        var open = StepsIn(31, fuses);
        // Both stay hidden while the door is shut, and the step shows them at 0.8, just as the
        // door begins to move.
        var (first, second) = (fuses.Collectable(Valve, FuseBoxView.First).Hidden(), fuses.Collectable(Valve, FuseBoxView.Second).Hidden());
        // The door is a row of still pictures, from shut to wide open. Only the first is visible
        // at the start; Frames runs through them from 0.8 to 1.5.
        Thing[] door = [.. FuseBoxView.Door.Select((look, i) => i == 0 ? fuses.Part(look) : fuses.Part(look).Hidden())];
        open.Drop(SquareKey, FuseBoxView.Hole).Says(Line(56)).Sounds(HouseSounds.KeyInLock).Plays(1.7f, clip => clip.Show(first, 0.8f).Show(second, 0.8f).At(0.8f, Sound(HouseSounds.DoorOpen).Play).Frames(door, 0.8f, 1.5f)).Shows(far);
    }
}

/// <summary>Seven years, and a newspaper.</summary>
internal sealed class WaitingBench() : VaultView(520, 640, centimetre: 9.4f, above: 32, far: 190)
{
    private static readonly WaitingBench View = new();
    public static Painting Ground { get; } = View.Background("waiting-bench");
    public static Painting Token { get; } = View.Part("token-between-the-slats");

    /// <summary>
    /// The wall behind is the painting without its bench, since Build puts a modelled one there.
    /// The point 520, 640 repeats the one given to the constructor, and the two have to agree.
    /// </summary>
    protected override void Behind(Painter p) => p.BlurredAround(VaultRoom.WithoutBench, 520, 640, 2.4f);

    protected override void Build(Set set)
    {
        set.Put(Furniture.Bench, 0, 62, 0);
        set.Apart("token-between-the-slats", HallFinds.Token, -6, 17, 12.4f, 12, 0, 14, 0.8f);
    }
}

/// <summary>Grey outside, and velvet inside: somebody is proud of his valves.</summary>
internal sealed class FuseBoxView() : VaultView(436, 390, Centimetre, above: 3, far: 240)
{
    private const float Centimetre = 9.2f;

    /// <summary>How far the door is open.</summary>
    private static readonly float[] Turns = [0, 32, 70, 112];

    private static readonly FuseBoxView View = new();
    public static Painting Ground { get; } = View.Background("fuse-box-near");
    public static Painting First { get; } = View.Part("first-valve");
    public static Painting Second { get; } = View.Part("second-valve");
    /// <summary>
    /// One picture for each angle in Turns. Build names its doors by the same index, so an angle
    /// can be added in Turns alone, but Turns has to stay above this line to be filled in time.
    /// </summary>
    public static Painting[] Door { get; } = [.. Turns.Select((_, i) => View.Part($"door-of-the-fuse-box-{i}"))];

    /// <summary>In pixels of the close-up.</summary>
    public static readonly SKRectI Hole = SKRectI.Create(380, 90, 500, 680);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(VaultClay.Steel.Lit(-0.2f), new(0, 0, -14), new(66, 82, 4), 2);
            // Each pass makes two walls, an upright and a level one, so two passes close the
            // frame.
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(VaultClay.Steel.Lit(-0.06f), new(side * 32, 0, -5), new(4, 84, 18), 1.4f);
                c.Block(VaultClay.Steel.Lit(-0.06f), new(0, side * 41, -5), new(68, 4, 18), 1.4f);
            }
            for (var i = 0; i < 4; i++)        // fuses of porcelain, and one of chewing gum
            {
                // The four stand at -19.5, -6.5, 6.5 and 19.5, evenly about the middle; the one
                // with index 2 is the pink one.
                c.Rod(i == 2 ? Makings.Glaze(Makings.Pink) : VaultClay.Pearl, 3.4f, 3.4f, 0, new(i * 13 - 19.5f, -30, -8), new(i * 13 - 19.5f, -16, -8));
                foreach (var y in new[] { -32.4f, -13.4f })
                    c.Block(VaultClay.Gold, new(i * 13 - 19.5f, y, -8), new(6, 3, 6), 0.8f);
            }
            c.Block(Makings.Cloth(new(168, 46, 78)), new(0, 26, -4), new(56, 24, 14), 5);
            foreach (var side in AnimalParts.Sides)
                c.Ball(Makings.Cloth(new(112, 26, 62)), new(side * 13, 14.4f, -3), new System.Numerics.Vector3(7, 2.4f, 5));
        });
        // The valves stand at 13 to either side, right over the dark hollows in the velvet.
        set.Apart("first-valve", VaultClay.Valve, -13, 15, -2.4f, scale: 1.5f);
        set.Apart("second-valve", VaultClay.Valve, 13, 15, -2.4f, scale: 1.5f);
        foreach (var (i, turn) in Turns.Index())
            set.Apart($"door-of-the-fuse-box-{i}", new(c =>
            {
                // The hinge is on the left edge and the door's middle is 33 from it. At 0 degrees
                // that middle is at 0 and covers the box; at 112 it is at about -45, clear of the
                // valves.
                using var hinge = c.At(-33, 0, 5, -turn);
                c.Block(VaultClay.Steel.Lit(0.1f), new(33, 0, 1.6f), new(65, 82, 3), 1.4f);
                c.Block(VaultClay.Steel.Lit(0.2f), new(33, 0, 2.6f), new(55, 72, 2.4f), 1.2f);
                c.Sign(Makings.Glaze(new(232, 176, 72)), "power-lightning", new(30, -14, 3.6f), 30, 1.2f);
                VaultClay.SquareHole(c, new(53, 16, 4), 1.3f);
            }), 0, 0, 0);
    }
}
