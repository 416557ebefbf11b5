/*
 * Builds the petrol pump, where nozzle, coin and car must come together before the lever works.
 * Nozzle and coin may come in either order, though the coin needs the flap opened first; each
 * reports to the script, as does the car's arrival in Station. AtPump gives the script two hidden
 * groups, one for when only the car is lacking and one with the working lever. Pulling that lever
 * moves the hose to the car, runs the counter and starts the cut scene. The PetrolPump class
 * models the pump and draws the number drum.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtPump(Place atPump)
    {
        var inTheTank = atPump.Part(StationRoom.HoseInTheTank).Hidden();
        var pump = ZoomShot(8, station.Area("petrol pump", 1166, 412, 156, 390), PetrolPump.Ground);
        // Unlike the wheel and the gate, these steps aren't in order, so the player may begin with
        // the nozzle or with the flap.
        var fill = StepsIn(6, pump);
        // All four windows show the same drum painting. Index 0 is the leftmost digit and 3 the
        // rightmost.
        var drums = Enumerable.Range(0, PetrolPump.Digits).Select(i => pump.Shutter(PetrolPump.Drum, PetrolPump.Digit(i)))
            .ToArray();
        var beside = pump.Framed("beside the pump");
        var (hose, hoseOut) = (beside.Part(PetrolPump.Hose), beside.Part(PetrolPump.HoseOut).Hidden());
        var end = beside.Part(PetrolPump.HoseEnd);
        var nozzle = beside.Part(PetrolPump.Nozzle).Hidden();
        station.FromAfar(1137, 542, 177, hose, end, nozzle);
        var flap = pump.Part(PetrolPump.Flap);
        pump.Part(PetrolPump.LeverOff).Says(Line(13));
        var (slot, hanging) = (SKRectI.Create(740, 470, 220, 330), SKRectI.Create(60, 200, 290, 460));
        // Two areas over the lever, each shown by the step it is named for in its remark, so a tap
        // tells what has been done already.
        var coinIsIn = pump.Area("lever before the nozzle", slot).Says("Pell_L6_CoinIsIn").Hidden();
        var nozzleIsOn = pump.Area("lever before the coin", slot).Says("Pell_L6_NozzleIsOn").Hidden();
        // No step here shows this group or the one called ready. Both are handed to the script at
        // the end of the method, and it decides when they appear.
        var onlyTheCar = pump.Group("without a car").Hidden();
        onlyTheCar.Area("lever", slot).Says("Pell_L6_NowTheCar");
        onlyTheCar.Area("nozzle", hanging).Says("Pell_L6_NowTheCar");
        var ready = pump.Group("ready").Hidden();
        // This second slot lies over the red lever, which is never hidden itself, so that the
        // green one seems to replace it.
        ready.Part(PetrolPump.PumpSlot);
        // A tap on the hanging nozzle works the lever too, so the player can't go wrong by
        // reaching for the hose first.
        var lever = ready.Part(PetrolPump.PumpLever).AlsoTouchedAt(slot, hanging);
        pump.Opened.Calls(script.SeePump);
        fill.Drop(Nozzle, hanging).Says(Line(11)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(nozzle))
            .Shows(nozzleIsOn).Started.Calls(script.BG1CarAndCoinHasDone);
        fill.Click(flap).Sounds(HouseSounds.DrawerOpen).Plays(0.4f, clip => clip.Vanish(flap)).ThenNext();
        // The coin's place is behind the flap. Offered while the flap is shut, it gets the remark
        // from SaysFirst.
        fill.Drop(Coin, SKRectI.Create(440, 470, 210, 180)).Later().Says(Line(12)).SaysFirst("Pell_L6_BehindTheFlap")
            .Sounds(InterfaceSounds.Coins)
            .Shows(coinIsIn).Started.Calls(script.BG1CarAndCoinHasDone);
        // The clip runs in stages: the hose goes to the car until 0.7 s, the lever comes down by 1
        // s, and the counter turns from 1 to 3.4 s. The length of 3.6 s has to outlast the
        // counter.
        var pull = fill.Click(lever).Says("Pell_L6_PumpIsReady").Hides(pump).Shows(inTheTank).ThenCloses(0.3f).Plays(3.6f, clip =>
        {
            // Nozzle and hose end make the same move in the same time, or they would come apart.
            foreach (var thing in new[] { nozzle, end })
                clip.Shift(thing, -420, -120, 0, 0.7f, Ease.InOutSine);
            // A hose can't bend in a clip, so one picture fades into another. The lever's -190 is
            // downwards: 25 - 9.2 = 15.8, times 12, which brings it to the height of the red one.
            clip.Vanish(hose, 0.1f, 0.4f).Appear(hoseOut, 0.2f, 0.6f)
                .Shift(lever, 0, -190, 0.7f, 1, Ease.InQuad);
            clip.At(0.9f, Sound(DesertSounds.Pump).Play);
            // The last drum passes 38 digits and stops on 8, while the one before it passes 3, so
            // the counter ends at 0038. The other two drums stay at 0.
            Counts(clip, drums[3], 38);
            Counts(clip, drums[2], 3);
        });
        pull.Started.Calls(Hub.AddCustomStringToSaveData, "ShowTasktwohasCompleted")
            .Calls(cutScenes.BG1CarpetrollFilledAndGoNextBG).Says(Line(36));
        Music(pull);
        (script.PumbBTNShow, script.OnlyTheCarLacks) = (ready.Object, onlyTheCar.Object);
    }

    /// <summary>A drum of the counter runs on by so many digits.</summary>
    private static void Counts(AnimationClip clip, SceneObject drum, int digits)
    {
        // Both drums share these times, so they start and stop together however many digits they
        // pass.
        const float from = 1, seconds = 2.4f;
        // Each round covers at most one turn of ten. For 38 digits the rounds begin at 0, 10, 20
        // and 30, and the last runs only 8. With no digits the loop is skipped, so nothing is
        // divided by zero.
        for (var done = 0; done < digits; done += 10)
        {
            var (begins, ends) = (from + seconds * done / digits, Math.Min(done + 10, digits));
            // The first shift takes no time and puts the drum back to its top. The turn before
            // ended on the second 0, so the jump can't be seen. The time is a share of all digits,
            // which keeps the speed even: the last round starts at 1 + 2.4 × 30 / 38, about 2.9 s.
            clip.Shift(drum, 0, 0, begins, begins)
                .Shift(drum, 0, (ends - done) * PetrolPump.DigitHeight, begins, from + seconds * ends / digits, Ease.Linear);
        }
    }
}

/// <summary>A hose without an end, a flap for a coin, and a lever that waits.</summary>
internal sealed class PetrolPump() : SmallSet(DesertLight.Noon, centimetre: 12, above: 0, far: 210)
{
    /// <summary>How many digits there are, and the window of each.</summary>
    public const int Digits = 4, DigitWidth = 100, DigitHeight = 104;

    private static readonly Material Red = DesertThings.Enamel(new(176, 50, 44)), Chrome = Material.Steel.Lit(0.25f);

    /// <summary>
    /// View has to come before the paintings it makes, as initialisers run in order, and after the
    /// two materials above, so that these are set whenever Build runs.
    /// </summary>
    private static readonly PetrolPump View = new();
    public static Painting Ground { get; } = View.Background("petrol-pump-close-up");
    public static Painting Hose { get; } = View.Part("pump-hose");
    public static Painting HoseOut { get; } = View.Part("pump-hose-out");
    public static Painting HoseEnd { get; } = View.Part("pump-hose-end");
    public static Painting Nozzle { get; } = View.Part("pump-nozzle");
    public static Painting Flap { get; } = View.Part("pump-flap");
    public static Painting LeverOff { get; } = View.Part("pump-lever-off");
    public static Painting PumpSlot { get; } = View.Part("pump-slot");
    public static Painting PumpLever { get; } = View.Part("pump-lever");

    /// <summary>
    /// Windows of 100 start every 120, which leaves 20 between them; the last runs from 830 to 930.
    /// They are laid by hand over the dark counter window in Build, so move both together.
    /// </summary>
    public static SKRectI Digit(int index) => SKRectI.Create(470 + index * 120, 288, DigitWidth, DigitHeight);

    /// <summary>0 to 9 and 0 again, one below the other.</summary>
    public static Painting Drum { get; } = Cutout.Of("pump-drum", DigitWidth, 11 * DigitHeight, p =>
    {
        p.Fill(new SKRect(0, 0, DigitWidth, 11 * DigitHeight), new SKColor(236, 228, 206));
        // Eleven cells, not ten: the last gives 10 % 10 = 0, and Counts needs that repeated 0 to
        // start over unseen.
        for (var i = 0; i < 11; i++)
        {
            p.Text($"{i % 10}", 50, i * DigitHeight + 80, 84, new(48, 36, 50));
            p.Line(0, i * DigitHeight, DigitWidth, i * DigitHeight, new SKColor(120, 104, 104).Fade(0.5f), 3);
        }
    }, brightness: 0.95f);

    protected override void Behind(Painter p) => DesertLand.Far(p, StationRoom.Ground, -1960, -1010, 1.9f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // The body is 26 thick, which puts its front near depth 13. The window, plates and
            // grooves below lie at 12.4 to 15 so that they sit on that face.
            c.Cut(Red, "M-23.6 50L-22 -14C-21 -19 33 -19 34 -14L35.6 50Z", 26, 3);
            using (c.At(0, 0, -13))
                c.Block(Red, new(6, 20, 0), new(56, 70, 24), 4);
            c.Rod(Chrome, 5, 4, 0, new(6, -16, -8), new(6, -22, -8));
            using (c.At(6, -40, -8, 0, 90))
            {
                c.Turned(DesertThings.Enamel(DesertCars.Cream), "M0 -7L14 -6C20 -4 20 4 14 6L0 7Z", 1);
                c.Hoop(Chrome, 0, 18.6f, 1.4f);
            }
            using (c.At(6, -37, 0, scale: 3))
                c.Cut(new(new(52, 48, 62), Grain.None, Gloss: 0.4f),
                    "M0 -3.6C1 -1.8 2.2 -0.6 2.2 0.8C2.2 2.2 1.2 3 0 3C-1.2 3 -2.2 2.2 -2.2 0.8" + "C-2.2 -0.6 -1 -1.8 0 -3.6Z",
                    0.8f, 0.3f);
        });
        set.Shape(c =>
        {
            // The counter's window.
            c.Block(Makings.Dark, new(5.9f, -7.5f, 12.4f), new(42, 10.6f, 2), 0.6f);
            // The four chrome rods frame the dark window: their middle is x 5.9 and y -7.5, the
            // same as the block's.
            foreach (var y in new[] { -13.4f, -1.6f })
                c.Rod(Chrome, 1.1f, 1.1f, 0, new(-16.6f, y, 13.6f), new(28.4f, y, 13.6f));
            foreach (var x in new[] { -16.6f, 28.4f })
                c.Rod(Chrome, 1.1f, 1.1f, 0, new(x, -13.4f, 13.6f), new(x, -1.6f, 13.6f));
            // Where the coin goes in.
            c.Block(Material.Brass, new(-7.1f, 10.8f, 12.6f), new(17.5f, 15, 2), 1.4f);
            c.Block(Makings.Dark, new(-7, 10.8f, 13.6f), new(1.5f, 9.8f, 0.8f), 0.3f);
            foreach (var (x, y) in new[] { (-14.4f, 4.6f), (0.2f, 4.6f), (-14.4f, 17), (0.2f, 17) })
                c.Ball(Material.Brass.Lit(-0.2f), new(x, y, 13.7f), new Vector3(0.8f, 0.8f, 0.5f));
            c.Block(DesertThings.Enamel(DesertCars.Cream), new(-7, 26, 12.8f), new(17, 8, 1.4f), 1);
            c.Bend(Red.Lit(-0.1f), 0.6f, 0.6f, 0, new(-12, 27.4f, 13.8f), new(-10, 24.6f, 13.8f), new(-7, 27, 13.8f),
                new(-4, 24.6f, 13.8f), new(-2, 27.4f, 13.8f));
            // The hook for the nozzle.
            c.Bend(Chrome, 1.2f, 1.2f, 0, new(-22, -6, 4), new(-29, -6, 5), new(-33, -5, 6), new(-35, -8, 6));
            c.Block(Chrome, new(-23, -6, 4), new(2, 8, 8), 0.7f);
            foreach (var (x, y, size) in new[] { (30f, -12f, 2.4f), (-18.6f, 33, 3), (32, 31, 3.4f), (5, 33, 1.6f) })
                c.Flaked(x, y, 13.2f, size);
            foreach (var x in new[] { -19.4f, 31.6f })
                c.Groove(Red.Lit(-0.4f), 0.5f, new(x, -15, 13), new(x, 38, 13));
        });
        set.Shape(Slot);
        // The hoses, flap and levers are placed at 0, 0, 0 because their shapes already use the
        // pump's own coordinates. An offset here would pull them off it.
        set.Apart("pump-hose",
            new Sculpture(c =>
                c.Bend(MachineParts.Rubber, 2.1f, 2.1f, 0, new(-21, 26, 0), new(-28, 33, 4), new(-38, 32, 6), new(-42, 22, 7),
            new(-38, 12, 7), new(-34, 4, 7))), 0, 0, 0);
        // It starts at the same point as the hanging hose, so only the free end seems to move when
        // one fades into the other.
        set.Apart("pump-hose-out",
            new Sculpture(c =>
                c.Bend(MachineParts.Rubber, 2.1f, 2.1f, 0, new(-21, 26, 0), new(-29, 31, 5), new(-40, 24, 9), new(-50, 18, 10),
            new(-64, 14, 10))), 0, 0, 0);
        set.Apart("pump-hose-end", new Sculpture(c =>
        {
            c.Rod(Material.Brass, 2.8f, 2.5f, 0, new(-34.4f, 5, 7), new(-33.6f, 0.4f, 7));
            c.Ball(Material.Brass.Lit(0.1f), new(-34, 2.6f, 7), new Vector3(3.4f, 1, 3.4f));
        }), 0, 0, 0);
        set.Moves("pump-nozzle", DesertThings.Nozzle, -38.4f, 1.4f, 8);
        // The flap lies at depth 15, in front of the brass plate and its screws. The coin on it is
        // part of the same picture and vanishes with it.
        set.Apart("pump-flap", new Sculpture(c =>
        {
            c.Block(Material.Brass.Lit(0.12f), new(-7.1f, 11.2f, 15), new(16, 13, 1.6f), 1);
            c.Rod(Chrome, 0.8f, 0.8f, 0, new(-14, 4.4f, 15), new(0, 4.4f, 15));
            using (c.At(-7.1f, 16.6f, 16, scale: 2.9f))
                c.Put(DesertThings.Coin);
        }), 0, 0, 0);
        set.Apart("pump-lever-off", new Sculpture(c => Lever(c, 25, Red)), 0, 0, 0);
        // The same slot as in the background, but 0.2 nearer, so that it covers the lever painted
        // there in the off position.
        set.Apart("pump-slot", new Sculpture(Slot), 0, 0, 0.2f);
        // The green lever differs from the red one only in height and grip. If either height
        // changes, the lever's shift in AtPump must follow.
        set.Apart("pump-lever",
            new Sculpture(c => Lever(c, 9.2f, new(new(74, 190, 104), Grain.None, 1, 0, 0.4f) { Glow = 0.3f })), 0, 0, 0);
    }

    /// <summary>
    /// Used for the background and for the covering part, so the two match exactly.
    /// </summary>
    private static void Slot(Clay c)
    {
        c.Block(Material.Iron.Lit(0.15f), new(18.3f, 17, 12.8f), new(18, 27, 2.4f), 1.4f);
        c.Block(Makings.Dark, new(18.3f, 17, 14), new(2.4f, 22, 0.7f), 0.3f);
        foreach (var y in new[] { 5.6f, 28.4f })
            foreach (var x in new[] { 11.6f, 25 })
                c.Ball(Chrome, new(x, y, 14.1f), new Vector3(0.9f, 0.9f, 0.5f));
    }

    /// <summary>
    /// The x of 18.3 is the middle of the slot, whose groove runs from y 6 to 28. Both heights in
    /// use, 25 and 9.2, lie within it.
    /// </summary>
    private static void Lever(Clay c, float y, Material grip)
    {
        c.Block(Chrome, new(18.3f, y, 14.6f), new(7, 3.4f, 1.6f), 0.8f);
        c.Rod(Chrome, 1, 1, 0, new(18.3f, y, 14), new(18.3f, y, 18));
        c.Ball(grip, new(18.3f, y, 19.4f), 3.5f);
    }
}
