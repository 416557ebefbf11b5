/*
 * Bars the last door with an iron curtain that rises once a keypad of pictures is solved and a
 * crank is turned. AtIronCurtain wires the close-up: the keypad gives way to the crank, and a
 * click on the crank lifts the slats, removes the curtain here and in the vault, and opens the way
 * to the luggage hooks. JourneyKeypad holds the solution and the look of the keypad, and
 * IronCurtain models the slats, the crank and the door behind them. The last step is returned, so
 * that Vault can add what else changes with it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_20;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level20.VaultClay;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>
    /// Null until AtIronCurtain has set it, whatever its type says.
    /// </summary>
    private Solving journeys = null!;

    /// <summary>For the first time she doesn't greet a lock. The swallow on it flies away.</summary>
    private Step AtIronCurtain(Thing afar, ZoomShot hooks)
    {
        var curtain = ZoomShot(40, vault.Area("curtain", VaultRoom.DoorAt), IronCurtain.Ground).Refuses("Pell_L20_CurtainBeforeStorm", Storm);
        var lift = StepsIn(26, curtain);
        var opening = curtain.Framed("what rises");
        var slats = opening.Part(IronCurtain.Slats);
        var crank = curtain.Part(IronCurtain.Crank).Hidden();
        // The handle hangs 19 below the hub, so the middle of the picture isn't the point to spin
        // about; that point has to be given.
        TurnsAbout(crank, IronCurtain.Crank, IronCurtain.Axle);
        var wheels = new JourneyKeypad();
        journeys = Riddle(5, curtain, wheels, tips: 8).Lacks("Pell_L20_NoDot");
        curtain.Greets(Line(57), of: journeys);
        lift.Automatic().Sounds(HouseSounds.MetalClang).Hides(journeys).Shows(crank);
        wheels.Board.OnCompleted.Calls(script.BG6NumberSolvingCompleted);
        journeys.Clue(Step(22, 3));
        // Four whole turns, so the crank ends as it began, while the slats go up by 940. Both are
        // at rest by 3.7, before the clip ends at 4.2 and they are hidden.
        return lift.Click(crank).Sounds(VaultSounds.CurtainRises).Plays(4.2f, clip => clip.Spin(crank, -1440, 0.1f, 3.6f).Shift(slats, 0, 940, 0.2f, 3.7f, BrindleCove.Engine.Ease.InOutSine))
            .Hides(crank, slats, curtain, afar).Shows(hooks).ThenCloses(0.3f);
    }
}

/// <summary>Where has she been? The screen shows the way of the dot.</summary>
public sealed class JourneyKeypad() : Keypad("1356", LevelManager_20.JourneyKeypadSolved, hint: 119)
{
    protected override Painting Plate { get; } = PlateOf("journeys-plate", Mood.Board, Makings.Glaze(new(156, 136, 206)), 4, (p, i, x, y) =>
    {
        p.Plaque(x, y, Makings.White, c => c.Sign(ClayPlates.Matt(new(92, 66, 142)), "boot-prints", default, 8.4f, 0.8f));
        // What follows belongs to the plate and not to a plaque, so of the four calls only the one
        // with index 3 goes on to engrave the swallow.
        if (i < 3)
            return;
        using var bird = Paths.Parse(Engraving.SwallowOutline);        // away from the bolt
        p.Engrave(bird, 966, 664, 0.8f, Material.Brass.Color.Lit(0.3f), -62, 2);
    }, floor: new(86, 150, 140), relief: "suitcase", body: KeypadBody.Barrel);

    protected override IReadOnlyList<Painting> Faces { get; } =
        KeypadPaintings.Signs("journey", "lighthouse", "sailboat", "city-car", "snowflake-1", "coffee-cup", "oak-leaf", "gorilla", "alarm-clock", "key", "leather-boot");
}

/// <summary>Slats of iron, a strip of gold below them, and what they have kept to themselves.</summary>
internal sealed class IronCurtain() : VaultView(980, 450, Centimetre, above: 2, far: 260)
{
    private const float Centimetre = 7.4f, CrankX = 68, CrankY = 6;

    /// <summary>
    /// Has to stay above the paintings: static fields are set in the order of the text, and those
    /// below already ask View for their parts.
    /// </summary>
    private static readonly IronCurtain View = new();
    public static Painting Ground { get; } = View.Background("behind-the-iron-curtain");
    public static Painting Slats { get; } = View.Part("slats-of-the-curtain");
    public static Painting Crank { get; } = View.Part("crank-of-the-curtain");

    /// <summary>Where the crank turns.</summary>
    public static readonly SKPoint Axle = new(CloseUp.Width / 2 + CrankX * Centimetre * 1.05f, CloseUp.Height / 2 + CrankY * Centimetre * 1.05f);

    protected override void Build(Set set)
    {
        set.Put(Frame, 0, -2, -50, scale: 0.74f);
        for (var i = 0; i < Count; i++)
        {
            var ring = i;
            // The rings are rolled by -60, 7 and 74 degrees, so their gold marks are out of line.
            // TicketGate uses the same sum for the same door; change both together.
            set.Put(Ring(ring), 0, -2, -48, 0, 0, ring * 67 - 60, 0.74f);
        }
        set.Shape(c => c.Block(Sunrise with { Glow = 0.6f }, new(0, 59, -20), new(190, 5, 3), 1));
        set.Put(EyeShut, 0, -2, -42, scale: 0.74f);
        set.Apart("slats-of-the-curtain", new(c =>
        {
            for (var i = 0; i < 11; i++)
            {
                // Slat 0 is the lowest. Slats are 10.8 high and 11.4 apart, which leaves a gap of
                // 0.6: slat 0 ends at 51.4 and the one below would begin at 52, so the dark rod at
                // 51.7 lies in the middle of the gap.
                c.Block(Slat(i / 10f), new(0, 46 - i * 11.4f, 0), new(186, 10.8f, 5), 2);
                c.Rod(Slat(i / 10f).Lit(-0.3f), 0.7f, 0.7f, 0, new(-92, 51.7f - i * 11.4f, 1.4f), new(92, 51.7f - i * 11.4f, 1.4f));
            }
            using (c.At(0, 52, 0, scale: 0.54f))
                c.RisingSun();
            c.Block(Gold, new(0, 53.4f, 1), new(186, 3, 7), 1);
            using (c.At(0, -8, 3.4f))
                c.Put(Orders.Of("closed-doors"));
        }), 0, 0, -8);
        // The hub is at 0 of the crank's own space, so CrankX and CrankY place the hub itself, and
        // Axle is reckoned from the same two numbers.
        set.Apart("crank-of-the-curtain", new(c =>
        {
            c.Flat(Steel, 0, 7, 0, 4);
            c.Rod(Gold, 2, 2, 0, new(0, 0, 3), new(0, -19, 3));
            c.Rod(Makings.Glaze(new(206, 78, 84)), 3, 3.4f, 0, new(0, -19, 4), new(0, -19, 15));
            c.Ball(Gold, new(0, 0, 4), new Vector3(3.6f, 3.6f, 2.4f));
        }), CrankX, CrankY, 6);
    }
}
