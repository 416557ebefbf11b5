using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCoffeeMachine()
    {
        var (openings, emptyInRoom, fullInRoom) = (bedroom.Part(BedroomRoom.OpeningsOfTheMachine).Hidden(),
            bedroom.Part(BedroomRoom.EmptyPotInTheMachine), bedroom.Part(BedroomRoom.PotInTheMachine).Hidden());
        var machine = ZoomShot(5, bedroom.Area("coffee machine", 1410, 392, 150, 196), CoffeeMachineView.Ground);
        var brew = StepsIn(1, machine, inOrder: true);
        var inside = new[] { CoffeeMachineView.Coffee, CoffeeMachineView.Water,
            CoffeeMachineView.Filter }.Select(part => machine.Part(part).Hidden()).ToList();
        var doors = machine.Part(CoffeeMachineView.Doors);
        machine.Part(CoffeeMachineView.Lid).Says("Pell_L10_Knob");
        var lid = machine.Group("lid");
        var knob = lid.Part(CoffeeMachineView.Lid).Hidden();
        script.coffeMachineCloseBtn = knob;
        var steam = Steam(machine, 560, 330, 160, 200).Hidden();
        var emptyPot = machine.Part(CoffeeMachineView.EmptyPot).Says("Pell_L10_EmptyPot");
        var pot = machine.Collectable(Pot, CoffeeMachineView.Pot).Hidden().Hides(fullInRoom);
        brew.Click(doors).Says(Line(0)).Refuses("Pell_L10_PotFirst", RedCup).Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.5f, clip => clip.Vanish(doors)).Shows(openings)
            .Started.Calls(script.BG1_MakeCoffeProcessToOrder).Says(Line(0));
        foreach (var (opening, item) in new[] { CoffeeTin, Carafe, Handkerchief }.Index())
            brew.Drop(item, CoffeeMachineView.Place(opening)).Says($"Pell_L10_Lacks_{opening}")
                .Refuses("Pell_L10_PotFirst", RedCup).Refuses($"Pell_L10_Opening_{opening}").SaysFirst(Line(0))
                .Sounds(opening == 1 ? HouseSounds.WaterDrop : HouseSounds.Cloth)
                .Plays(0.5f, clip => clip.Appear(inside[opening]))
                .Started.Calls(script.IncreaseCoffeProcessCount);
        brew.Click(knob).Says("Pell_L10_ShutLid").Sounds(PensionSounds.Bubbling).Plays(2.6f, clip =>
        {
            clip.Show(steam, 0.4f).Vanish(inside[1], 0.6f, 2.4f);
            for (var i = 0; i < 10; i++)
                clip.Turn(machine.Object, i % 2 == 0 ? 0.5f : -0.5f, i * 0.22f, i * 0.22f + 0.2f);
            clip.Turn(machine.Object, 0, 2.2f, 2.4f).Appear(pot, 1.6f, 2.4f);
        }).Hides(lid, emptyPot, inside[1], emptyInRoom).Shows(pot, steam, fullInRoom)
            .Completed.Says("Pell_L10_Brewed");
    }
}

/// <summary>Glass and brass. Three little doors: coffee, water, a filter.</summary>
internal sealed class CoffeeMachineView() : CloseUp(PensionLight.Bedroom)
{
    private static readonly CoffeeMachineView View = new();
    public static Painting Ground { get; } = View.Background("coffee-machine");
    public static Painting Coffee { get; } = View.Part("machine-coffee");
    public static Painting Water { get; } = View.Part("machine-water");
    public static Painting Filter { get; } = View.Part("machine-filter");
    public static Painting Doors { get; } = View.Part("machine-doors");
    public static Painting Lid { get; } = View.Part("machine-lid");
    public static Painting EmptyPot { get; } = View.Part("machine-empty-pot");
    public static Painting Pot { get; } = View.Part("machine-pot");

    /// <summary>What goes where: coffee, water, a filter.</summary>
    public static SKRectI Place(int opening) => SKRectI.Round(Hole(opening));

    private static SKRect Hole(int number) => Paths.Rect(286 + number * 236, 210, 210, 200);

    protected override void Arrange(Scenery s)
    {
        string[] signs = ["coffee-beans", "drop", "funnel"];
        s.OnBack(p =>
        {
            p.Papered(Whole, PensionLight.Mustard, 230);
            p.Form(new SKRect(-20, 780, 1280, 900), PensionLight.DarkWood.Lit(0.2f), 10);
            p.Form("M210 790L210 180C210 60 1050 60 1050 180L1050 790Z", Material.Brass.Lit(-0.06f), 12, 14);
            for (var i = 0; i < 3; i++)
            {
                p.Fill(Hole(i), new(44, 32, 50), 16);
                p.Hollow(Hole(i), 34, 16);
                p.Print($"game-icons:{signs[i]}", Hole(i).MidX, Hole(i).MidY, 94, new(104, 84, 104));
            }
            var room = new SKRect(380, 460, 880, 770);
            p.Fill(room, new(50, 34, 46), 30);
            p.Hollow(room, 50, 30);
            p.Form("M560 460L700 460L670 506L590 506Z", Material.Steel, 6, 6);
            p.Form(new SKRect(350, 752, 910, 790), Material.Copper, 10);
        });
        s.Apart("machine-coffee", p =>
        {
            // A heap of grounds.
            using var inside = p.Inside(Hole(0).Shrink(10));
            var (left, right, foot) = (Hole(0).Left + 6, Hole(0).Right - 6, Hole(0).Bottom - 6);
            p.Form($"M{left} {foot}L{left} 352C{left + 50} 340 {left + 64} 292 {Hole(0).MidX} 288"
                + $"C{right - 64} 292 {right - 50} 340 {right} 352L{right} {foot}Z",
                new(new(92, 52, 34), Grain.Stone, 0.3f), 5);
            for (var i = 0; i < 90; i++)
                if (Hole(0).Left + 16 + i * 37 % 178 is var x && 300 + MathF.Abs(x - Hole(0).MidX) * 0.6f + i * 13 % 60 is var y)
                    p.Fill(Paths.Circle(x, y, 2.2f + i % 3), i % 2 == 0 ? new SKColor(138, 86, 56) : new SKColor(52, 28, 22));
        });
        s.Apart("machine-water", p =>
        {
            p.Blend(Hole(1).Shrink(14) with { Top = 280 }, new(170, 220, 240), new(84, 146, 196));
            p.Line(Hole(1).Left + 14, 282, Hole(1).Right - 14, 282, new(230, 246, 252), 6);
        });
        s.Apart("machine-filter",
            p => p.Drape($"M{Hole(2).Left + 16} 240L{Hole(2).Right - 16} 240"
                + $"C{Hole(2).Right - 30} 320 {Hole(2).MidX + 30} 390 {Hole(2).MidX} 394"
                + $"C{Hole(2).MidX - 30} 390 {Hole(2).Left + 30} 320 {Hole(2).Left + 16} 240Z",
                PensionLight.Linen.Lit(0.4f), 14, $"M{Hole(2).MidX - 40} 244L{Hole(2).MidX - 10} 384",
                $"M{Hole(2).MidX + 36} 244L{Hole(2).MidX + 10} 384"));
        s.Apart("machine-doors", p =>
        {
            for (var i = 0; i < 3; i++)
            {
                p.Plate(Hole(i).Shrink(-6), Material.Copper.Lit(0.06f), 18, 7);
                p.Engrave($"game-icons:{signs[i]}", Hole(i).MidX, Hole(i).MidY - 10, 96, new(92, 44, 34), 0, 3);
                p.Ball(Hole(i).MidX, Hole(i).Bottom - 30, 13, Material.Brass);
            }
        });
        s.Apart("machine-lid", p =>
        {
            p.Form("M250 182C250 20 1010 20 1010 182L1010 204L250 204Z", new(new(196, 226, 234), Grain.None, Gloss: 0.7f),
                12, 12);
            p.Ball(630, 62, 34, new(new(196, 56, 50), Grain.None, Gloss: 0.5f));
        });
        s.Apart("machine-empty-pot", p => p.Put(PensionThings.EmptyPot, 640, 758, 240));
        s.Apart("machine-pot", p => p.Put(PensionThings.Pot, 640, 758, 240));
    }
}
