/*
 * Runs the steel cabinet in two steps and builds its pictures. The access card goes into the
 * reader, which clears the flap and shows the zoom on the flag lock; the second step then takes
 * away the door and bares the key and the tin. Each step also changes the cabinet as seen from the
 * room, so both views agree. SteelCabinet models the close view and the room view from shared
 * helpers, FlagLock is the ground around the lock, and FlagKeypad holds the code and draws its
 * flags.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtSteelCabinet()
    {
        // The room's ground has the cabinet shut, so the flap shows from the start and the open
        // cabinet waits until the second step.
        var (flapInRoom, openInRoom) = (records.Part(RecordsRoom.CabinetFlap), records.Part(RecordsRoom.CabinetOpen).Hidden());
        var cabinet = ZoomShot(20, records.Area("steel cabinet", 1185, 340, 200, 465), SteelCabinet.Ground);
        var open = StepsIn(20, cabinet);
        // The tin and the key lie behind the door; hidden, they can't be touched through it.
        var tin = cabinet.Area("tin box", 250, 715, 260, 145).Says("Pell_L3_TinBox").Hidden();
        var key = cabinet.Collectable(DeskKey, SteelCabinet.Key).Hidden();
        var door = cabinet.Part(SteelCabinet.Door);
        var card = cabinet.Part(SteelCabinet.Card).Hidden();
        var flap = cabinet.Part(SteelCabinet.FlapShut);
        var hole = SteelCabinet.FlapShut;
        // Takes the flap's own place as its touch area, and stays hidden until the card has been
        // read, so the lock can't be reached under a shut flap.
        var flags = ZoomShot(25, cabinet.Area(hole).Hidden(), FlagLock.Ground);
        // Only the access card moves this on. The machine card gets a spoken refusal and leaves
        // the step as it was.
        var read = open.Drop(AccessCard, SKRectI.Create(150, 160, 370, 260)).Says(Line(43)).Refuses("Pell_L3_OnlyAdvice", MachineCard).Sounds(HouseSounds.LockNotch)
            .Plays(0.9f, clip => clip.Appear(card, until: 0.3f).Vanish(flap, 0.5f)).Hides(flapInRoom).Shows(flags);
        // The string goes into the save data letter for letter, so its spelling must stay or it
        // will no longer match what is already saved.
        read.Started.Calls(Hub.AddCustomStringToSaveData, "AcessCardInventory");
        read.Completed.Says("Pell_L3_Read");
        // This step needs no item. The card vanishes along with the door because it sits in the
        // reader on it, and the flag zoom is hidden since its lock goes too.
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(key).Vanish(door).Vanish(card))
            .Hides(flags).Shows(openInRoom, tin);
        var keypad = new FlagKeypad();
        flagLock = Lock(3, flags, keypad, script.SolvingCompletedBG6).Tips(free: -1, paid: 5).Lacks("Pell_L3_NoCode_Flags");
        flagLock.Clue(Zoom(24).Opened).KnownAs("ClueViewdBG6");
    }
}

/// <summary>It wants a card first. Then a flap opens, and it wants to know about flags.</summary>
internal sealed class SteelCabinet() : SmallSet(QuayLight.Records, centimetre: 11.6f, above: 4, far: 160)
{
    /// <summary>The middle of the flap, and behind it the lock.</summary>
    private static readonly Vector3 Flap = new(17, -11, 8);

    private static readonly Material Steel = new(new(136, 142, 172), Grain.Metal, 1, 0.3f, 0.4f);

    private static readonly SteelCabinet View = new();
    public static Painting Ground { get; } = View.Background("cabinet");
    public static Painting Key { get; } = View.Part("cabinet-key");
    public static Painting Door { get; } = View.Part("cabinet-door");
    public static Painting FlapShut { get; } = View.Part("cabinet-flap");
    public static Painting Card { get; } = View.Part("cabinet-card");

    protected override void Behind(Painter p) => p.Shape(Whole, new(new(70, 56, 92), Grain.Wood));

    /// <summary>All of it, as it stands among the records.</summary>
    public static Sculpture InRoom(bool isOpen) => new(c =>
    {
        // The close view's origin lies 42 below the cabinet's top, half of the 84 it shows.
        // Shifting by 42 - 205 = -163 puts the feet at 0 and the top at -205, so Inside and Locks
        // can use the same coordinates in both views.
        const float high = 205, upper = 42;
        using var there = c.At(0, upper - high, 0);
        c.Case(Steel.Lit(-0.1f), new(0, high / 2 - upper, -8), new(98, high, 28), 3, 1.4f);
        foreach (var side in new[] { -1, 1 })
            c.Block(Makings.Dark, new(side * 40, high - upper - 1, -4), new(9, 3, 16), 1);
        if (isOpen)
        {
            Inside(c);
            foreach (var y in new[] { 41.4f, 84, 124 })
                c.Block(Steel, new(0, y, -8), new(92, 2.6f, 24), 0.7f);
            // The origin moves to the left edge and the door's block is centred 48 away from it,
            // so the turn swings it about that edge, not about its middle.
            using (c.At(-48, high / 2 - upper, 6, turn: -98))
                c.Block(Steel, new(48, 0, 0), new(96, high - 4, 3), 1.4f);
            // Leaves before the shut door and its locks are drawn, which would cover the inside.
            return;
        }
        c.Block(Steel, new(0, high / 2 - upper, 6), new(97, high - 1, 3), 1.4f);
        c.Block(Steel.Lit(0.06f), new(0, high / 2 - upper, 7), new(86, high - 14, 2), 1.4f);
        Locks(c);
    });

    /// <summary>The flap over its flags.</summary>
    public static Sculpture FlapInRoom { get; } = new(c =>
    {
        // The 163 is 205 - 42 from InRoom, written out. If the cabinet's height changes there, it
        // must change here too, or the flap floats off its lock.
        using var there = c.At(Flap.X, Flap.Y - 163, Flap.Z + 3.4f);
        Cover(c);
    });

    protected override void Build(Set set)
    {
        set.Shape(c => c.Case(Steel.Lit(-0.1f), new(0, 0, -8), new(98, 84, 28), 3, 1.4f));
        set.Shape(Inside);
        set.Apart("cabinet-key", Set.Lying(QuayThings.DeskKey, 62), 4, 14, -2);
        // A piece of its own over the inside, with the locks drawn on it, so that they disappear
        // with the door.
        set.Apart("cabinet-door", new(c =>
        {
            c.Block(Steel, new(0, 0, 6), new(97, 83, 3), 1.4f);
            c.Block(Steel.Lit(0.06f), new(0, 0, 7), new(86, 72, 2), 1.4f);
            foreach (var (x, y, wide) in new[] { (-6f, 31f, 7f), (39, -27, 4), (-38, 6, 4.6f) })          // it has moved house before
                c.Ball(Steel.Lit(-0.06f), new(x, y, 10.6f), new Vector3(wide, wide * 0.7f, 3), cut: true);
            Locks(c);
        }), 0, 0, 0);
        // Uses the door's origin, so the numbers match the reader in Locks. The green ball of 1.4
        // sits at the same x and y as the red lamp of 1.2 and a little nearer, and so covers it.
        set.Moves("cabinet-card", new(c =>
        {
            // Half of it is in the reader, whose lamp has turned green.
            using (c.At(-26, -8.6f, 10.9f))
            {
                c.Block(Material.Parchment, new(0, 3.4f, 0), new(18, 7.4f, 0.7f), 0.3f);
                c.Raise(Makings.Glaze(Makings.Navy), "QUAY 9", new(0, 4.6f, 0.4f), 3.6f, 0.25f);
            }
            c.Ball(new(new(120, 244, 140), Grain.None) { Glow = 0.7f }, new(-16, -17, 11), 1.4f);
        }), 0, 0, 0);
        set.Moves("cabinet-flap", new(Cover), Flap.X, Flap.Y, Flap.Z + 3.4f);
    }

    private static void Inside(Clay c)
    {
        c.Block(Steel, new(0, 20, -8), new(92, 2.6f, 24), 0.7f);
        // The second number is where a thing stands, counted downward. The shelf is centred on 20
        // and 2.6 thick, so its top is at 18.7 and things at 18.6 rest on it.
        foreach (var (x, y, z, turn, scale, thing) in new[] { (-30f, 18.6f, -8f, 12f, 1.2f, Finds.Books), (32, 18.6f, -10, -20, 1, Finds.Album),
            (-22, 40, -6, 10, 0.7f, Furniture.CashBox.Whole()) })
            using (c.At(x, y, z, turn, scale: scale))
                c.Put(thing);
        c.Block(new(new(150, 58, 88), Grain.Cloth, 1.4f, 0.9f), new(4, 16.4f, -3), new(20, 4.4f, 14), 2);
    }

    /// <summary>Flags with their wheels, the reader, and a handle.</summary>
    private static void Locks(Clay c)
    {
        c.Block(Steel.Lit(-0.35f), Flap with { Z = 8 }, new(42, 26, 2), 1.2f);
        c.Block(new(new(40, 38, 56), Grain.Metal), Flap with { Z = 8.8f }, new(38, 22, 1), 0.8f);
        for (var i = 0; i < 4; i++)
        {
            // The same figures as Code in FlagKeypad, but written separately, so a new code must
            // be entered in both places. The flags are 9 apart and centred on the flap, from -13.5
            // to 13.5.
            QuaySets.Flag(c, new[] { 5, 1, 8, 3 }[i], new(Flap.X - 13.5f + i * 9, Flap.Y - 5.6f, 9.6f), 7);
            using (c.At(Flap.X - 13.5f + i * 9, Flap.Y + 4.4f, 9.4f, 0, 0, 90))
                c.Turned(Material.Brass, "M0 -3L4.6 -3L4.6 3L0 3Z", 0.5f);
        }
        c.Block(Steel.Lit(-0.3f), new(-26, -14, 9), new(28, 17, 3.4f), 1.4f);
        c.Block(Makings.Dark, new(-26, -8.6f, 10.6f), new(20, 1.8f, 1), 0.4f);
        c.Raise(Steel.Lit(0.3f), "CARD", new(-29, -15, 10.6f), 5, 0.4f);
        c.Ball(new(new(255, 92, 74), Grain.None) { Glow = 0.6f }, new(-16, -17, 10.8f), 1.2f);
        c.Block(Steel.Lit(-0.3f), new(-26, 19, 8), new(11, 25, 1.6f), 1);
        foreach (var y in new[] { 10f, 28 })
            c.Block(Material.Brass, new(-26, y, 10), new(5, 4, 5), 0.8f);
        c.Block(Material.Brass.Lit(0.15f), new(-26, 19, 12.4f), new(4, 22, 2.4f), 0.9f);
        using (c.At(36, 16, 8.6f, 0, 0, -6))
            c.Put(QuayThings.Tag);
        using (c.At(12, 18, 8.4f, roll: -5))          // a note under a magnet, and one that holds nothing
        {
            c.Block(Makings.Paper.Of(new(226, 214, 184)), default, new(19, 16, 0.5f), 0.2f);
            c.Sign(Makings.Glaze(new(70, 96, 160)), "lighthouse", new(0, 1, 0.4f), 9.4f, 0.4f);
            c.Ball(Makings.Glaze(Makings.Red), new(0, -6.4f, 0.8f), new Vector3(1.7f, 1.7f, 1));
        }
        c.Sign(Makings.Glaze(Makings.Mustard), "anchor", new(-4, -30, 8.8f), 8.6f, 1.6f);
        foreach (var (x, y, turn) in new[] { (-12f, -2f, 20f), (-9, -0.4f, 24), (-40, -4, -70) })
            using (c.At(x, y, 8.1f, roll: turn))
                c.Rod(Steel.Lit(0.4f), 0.2f, 0.08f, 0, new(-4, 0, 0), new(4, 0.4f, 0));
    }

    /// <summary>
    /// Modelled around 0, 0 so that Build and FlapInRoom can each put it where they need it. At 42
    /// by 26 it is as large as the plate in Locks and hides the flags and wheels there.
    /// </summary>
    private static void Cover(Clay c)
    {
        c.Block(Steel.Lit(0.1f), default, new(42, 26, 2), 1.2f);
        QuaySets.Flag(c, 2, new(0, 1, 1.4f), 14);
        c.Rod(Material.Steel, 0.7f, 0.7f, 0, new(-8.4f, -7, 1.6f), new(-8.4f, 10, 1.6f));
        // The hinges sit at -13, the upper edge of a cover 26 high.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Material.Steel.Lit(-0.1f), 1.1f, 1.1f, 0, new(side * 14 - 3, -13, 1), new(side * 14 + 3, -13, 1));
    }
}

/// <summary>The door of the cabinet around its lock: the flap is up, and the card is in its reader.</summary>
internal static class FlagLock
{
    /// <summary>
    /// Measured in the board's own pixels, not in the cabinet's units, so changes to SteelCabinet
    /// do not carry over. It always shows the raised flap, the green lamp and the card in its slot,
    /// which fits because the scene shows this zoom only after the card is read.
    /// </summary>
    public static Painting Ground { get; } = BoardPlate.Of("flag-lock", QuayLight.Records, p => p.Sculpt((c, plan) =>
    {
        var steel = ClayPlates.Matt(new(136, 144, 184));
        plan.Slab(c, steel, new(-80, -80, 1340, 940), -4, 0, 1);
        plan.Slab(c, steel.Lit(-0.4f), new(64, 62, 1196, 768), -2.4f, 9, 1.6f, cut: true);
        using (plan.From(c, 630, 40, 1, nod: 28))
        {
            c.Block(steel.Lit(0.12f), new(0, -5, 0), new(112, 12, 1.6f), 0.7f);
            for (var x = -48; x <= 48; x += 16)
                c.Ball(steel.Lit(-0.2f), new(x, -3.4f, 0.9f), new Vector3(0.8f, 0.8f, 0.4f));
        }
        foreach (var x in new[] { 250f, 1010 })
            plan.Bend(c, Makings.Steel.Lit(0.1f), 13, (x - 70, 50, 1.2f), (x + 70, 50, 1.2f));
        plan.Slab(c, steel.Lit(-0.24f), new(420, 786, 840, 852), -1, 2.4f, 1);
        plan.Slab(c, Makings.Dark, new(470, 806, 720, 822), 1, 4, 0.3f, cut: true);
        c.Ball(new(new(120, 244, 140), Grain.None) { Glow = 0.7f }, plan.At(790, 816, 2.6f), 1.1f);
        plan.Slab(c, Makings.Paper.Lit(0.06f), new(486, 812, 704, 880), 1.8f, 2.8f, 0.3f);
        // Five slots down each side, 76 apart, from 240 to 588. The two columns at 30 and 1230 lie
        // 600 either side of the middle at 630.
        for (var i = 0; i < 5; i++)
            foreach (var x in new[] { 30f, 1230 })
                plan.Bend(c, steel.Lit(-0.34f), 6, (x, 240 + i * 76, 0), (x, 284 + i * 76, 0));
        using (plan.From(c, 1130, 770, 1, roll: -8, scale: 1.1f))
            c.Put(QuayThings.Tag);
    }));
}

/// <summary>The code of the steel cabinet. Each flag stands for a figure.</summary>
public sealed class FlagKeypad() : Keypad(Code, LevelManager_3.FlagKeypadSolved, hint: 127)
{
    /// <summary>
    /// Sets the number of places and the flags on the plate as well as the answer, so those follow
    /// when it changes.
    /// </summary>
    private const string Code = "5183";

    /// <summary>
    /// Taking '0' from a character gives its figure, '8' to 8, which picks the flag, so Code may
    /// hold digits only. The flag of 96 by 72 is centred on the place it is given.
    /// </summary>
    protected override Painting Plate { get; } =
        PlateOf("flag-keypad-plate", QuayLight.Records, Makings.Glaze(new(166, 112, 190)), Code.Length,
        (p, i, x, y) => p.SignalFlag(SKRect.Create(x - 48, y - 36, 96, 72), Code[i] - '0'), floor: new(74, 62, 120), relief: "flying-flag", body: KeypadBody.Crest);
}
