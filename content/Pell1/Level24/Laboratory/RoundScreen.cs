/*
 * Runs the computer's close view: a touch wakes the dark screen and shows the recipe, and later
 * the fifth switch turns the collars on. AtComputer wires both as steps and keeps the second in
 * collarsOn, so it must run before that field is used. RoundScreen builds the picture; its Part
 * paintings match pieces set Apart, and its Detail paintings match Named ones.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>The fifth switch is the last thing that anybody touches here.</summary>
    private Step collarsOn = null!;

    private void AtComputer()
    {
        var computer = ZoomShot(27, laboratory.Area("computer", LabRoom.ComputerAt), RoundScreen.Ground).Stays();
        computer.Trigger.Refuses("Pell_L24_Lab_Warm");
        var read = StepsIn(18, computer);
        var recipe = computer.Part(RoundScreen.Recipe).Says(Line(5)).Hidden();
        // Lies over the recipe's place while the screen is dark. The first touch hides it, and
        // from then on the recipe can speak for itself.
        var screen = computer.Area("dark screen", RoundScreen.ScreenAt);
        laboratory.FromAfar(1171, 464, 322, recipe);
        var off = computer.Part(RoundScreen.CollarsOff).Says("Pell_L24_Lab_Asleep");
        var on = computer.Part(RoundScreen.CollarsOn).Says("Pell_L24_Lab_Awake").Hidden();
        // Switches 0 to 3 only speak. The fifth, number 4, is left out because it works, and gets
        // its own areas below.
        for (var i = 0; i < 4; i++)
            computer.Area($"switch {i}", RoundScreen.SwitchAt(i)).Says($"Pell_L24_Lab_Switch_{i}");
        computer.Area(RoundScreen.Sandwich).Says("Pell_L24_Lab_Sandwich");
        EachSays(computer, "goggles", RoundScreen.Goggles.Area, "Pell_L24_Lab_MyGoggles", "Pell_L24_Lab_Goggles");
        computer.Area(RoundScreen.Inspector).Talks().Says(Line(56));

        var looks = read.Click(screen).Hides(screen).Plays(0.8f, clip => clip.At(0, Sound(Kit.Sound.HouseSounds.LampOn).Play).Appear(recipe, 0, 0.6f));
        looks.Started.Says(Line(5));
        var wakes = Late(computer).Area("collars are off", RoundScreen.SwitchAt(4));
        // The two paintings show the same switch in its two positions, so they are exchanged in
        // one step. The area goes too, and the switch can't be thrown twice.
        collarsOn = read.Click(wakes).Hides(wakes, off).Shows(on).Sounds(Kit.Sound.InterfaceSounds.SmallClick);
        collarsOn.Started.Says(Line(26));
        // A third use of the fifth switch's rectangle, hidden until the script's event shows it.
        script.afterVelmiraDadReleased.Shows(computer.Area("collars are open", RoundScreen.SwitchAt(4)).Says("Pell_L24_Lab_AllOpen").Hidden());
    }
}

/// <summary>A round screen that has been read to the end, five switches, and a rat who likes it warm.</summary>
internal sealed class RoundScreen() : LabView(1330, 560, centimetre: 10.4f, above: 4, far: 150)
{
    private const float Foot = 25;

    private static readonly RoundScreen View = new();
    public static Painting Ground { get; } = View.Background("round-screen");
    public static Painting Recipe { get; } = View.Part("recipe-with-a-question-mark");
    public static Painting CollarsOff { get; } = View.Part("collars-are-off");
    public static Painting CollarsOn { get; } = View.Part("collars-are-on");
    public static Painting Inspector { get; } = View.Detail("inspector-likes-it-warm");

    public static Painting Sandwich { get; } = View.Detail("sandwich-with-a-flag");
    public static Painting Goggles { get; } = View.Detail("second-best-goggles");

    public static readonly SKRectI ScreenAt = SKRectI.Create(450, 190, 360, 360);

    /// <summary>
    /// Turns a switch's place on the computer into picture numbers: a switch at 0 gives 630 - 49 =
    /// 581 as the left edge of a rectangle 98 wide. Another scale of view or place of the computer
    /// needs 630 and 11.6 set anew.
    /// </summary>
    public static SKRectI SwitchAt(int number) => SKRectI.Create(630 + (int)(LabClay.SwitchAt(number) * 11.6f) - 49, 572, 98, 130);

    protected override void Build(Set set)
    {
        BenchTop(set, Foot);
        set.Put(LabClay.StreetLamp, -50, Foot, -16, scale: 1.3f);
        set.Put(LabClay.Computer, 0, Foot, -4);
        set.Named("inspector-likes-it-warm", Animals.InspectorAsleep, -2, Foot - 52, -8, 8, scale: 0.62f);
        set.Shape(c =>
        {
            // The same origin as the computer's, so the places in LabClay hold for the signs as
            // well.
            using var there = c.At(0, Foot, -4);
            for (var i = 0; i < 4; i++)
                c.Sign(Makings.White, LabClay.Switches[i], new(LabClay.SwitchAt(i), -1.9f, 17.2f), 3.5f, 0.4f);
            c.Ring(Makings.White, new(LabClay.SwitchAt(4), -2.2f, 17.2f), 1.2f, 0.34f);             // a collar, and its bell
            c.Ball(Makings.White, new(LabClay.SwitchAt(4), -0.7f, 17.6f), 0.6f);
        });
        // Both positions are built at the same spot, so the lever alone seems to move when one
        // painting replaces the other.
        set.Apart("collars-are-off", new(c => LabClay.Switch(c, 4, isOn: false)), 0, Foot, -4);
        set.Apart("collars-are-on", new(c => LabClay.Switch(c, 4, isOn: true)), 0, Foot, -4);
        // The depth counts from the computer's own place at -4, so Screen.Z - 3 puts the writing 1
        // in front of the screen.
        set.Apart("recipe-with-a-question-mark", new(c =>
        {
            Material bright = new(new(146, 255, 226), Grain.None) { Glow = 0.8f }, crossed = new(new(255, 98, 140), Grain.None) { Glow = 0.8f };
            foreach (var (i, sign) in new[] { "gorilla", "octopus", "parrot-head", "" }.Index())
            {
                // Two columns and two rows; the division drops the remainder. Entry 3 comes to
                // (5.8, 5.8), at the lower right, and gets a crossed-out question mark instead of
                // a sign.
                var (x, y) = (i % 2 * 11.6f - 5.8f, i / 2 * 12.4f - 6.6f);
                if (i < 3)
                    c.Sign(bright, sign, new(x - 1, y, 0), 8, 0.5f);
                else
                {
                    c.Raise(bright, "?", new(x - 1, y, 0), 9, 0.5f);
                    c.Rod(crossed, 0.55f, 0.4f, 0, new(x - 4.6f, y + 4, 0.9f), new(x + 2.6f, y - 4, 0.9f));
                }
                c.Sign(bright, "drop", new(x + 4.4f, y + 3, 0), 3, 0.5f);
            }
        }), 0, Foot + LabClay.Screen.Y, LabClay.Screen.Z - 3);
        set.Named("sandwich-with-a-flag", Finds.Sandwich, 44, Foot, 4, -20, scale: 0.9f);
        set.Named("second-best-goggles", Finds.Goggles, -43, Foot, 8, 24);
    }
}
