using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>Four wires, and a board on which they are to be joined.</summary>
    private void AtWireBox(ZoomShot locker)
    {
        var lid = FuseLocker.WireBoxLid;
        var box = ZoomShot(14, locker.Area("wire box", (int)lid.Left, (int)lid.Top, (int)lid.Width, (int)lid.Height).Hidden(),
            WireBox.Ground);
        box.Greets("Pell_L1_BareHands");
        script.SolvingBTNOpen = box.Trigger;
        var clamps = StepsIn(23, box);
        foreach (var (wire, look) in new[]
        {
            (BlueWire, WireBox.Blue), (RedWire, WireBox.Red), (CyanWire, WireBox.Cyan), (GreenWire, WireBox.Green),
        })
        {
            var fitted = box.Part(look).Hidden();
            clamps.Drop(wire, look).Says("Pell_L1_Inter_12").Sounds(HouseSounds.LockNotch)
                .Plays(0.4f, clip => clip.Appear(fitted))
                .Started.Calls(script.BG3WireDrag);
        }

        var ready = box.Part(WireBox.BoardReady).Hidden();
        var view = ZoomShot(38, box.Over(WireBox.BoardReady).Hidden(), LockGrounds.WireBox);
        view.Opened.Calls(rules.OnHintObjectSolved, 163);
        script.BGwireAllDragged.Shows(ready, view);
        wires = Riddle(4, view, new WireBoard(), tips: 5);
        wires.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "Bg3WireSolvingSideHintHasViewd");
        wires.Says(wires.Manager.OnSolvingOpened, "Pell_L1_Wires");
        wires.Solved.Calls(script.BG3WireSolvingHasCompleted);
        script.solvingManager3WireSolving = rules.BG3WireSolving = wires.Manager;
        script.MainSolvingCanavas = wires;
    }
}

/// <summary>The box in the locker: four clamps in colours without wires, and the hinged board that they feed.</summary>
internal sealed class WireBox() : CloseUp(HouseLight.Cellar)
{
    private static readonly SKRect Board = new(650, 130, 1130, 720);

    /// <summary>The wires, from left to right.</summary>
    private static readonly (string Name, SKColor Color)[] Wires =
        [("red", new(206, 56, 46)), ("blue", new(60, 100, 206)), ("green", new(80, 164, 74)), ("cyan", new(74, 196, 210))];

    private static readonly WireBox View = new();
    public static Painting Ground { get; } = View.Background("wire-box");
    /// <summary>The blue wire in its clamp.</summary>
    public static Painting Blue { get; } = View.Part("wire-box-blue");
    public static Painting Red { get; } = View.Part("wire-box-red");
    public static Painting Cyan { get; } = View.Part("wire-box-cyan");
    public static Painting Green { get; } = View.Part("wire-box-green");
    /// <summary>The hinged board with its light on, once all wires are in.</summary>
    public static Painting BoardReady { get; } = View.Part("wire-box-board-ready");

    private static SKPoint Clamp(int number) => new(180 + number * 118, 210);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.SunkField(new SKRect(30, 20, 1230, 840), HouseMaterials.CellarIron, Material.Iron.Lit(-0.2f));
            for (var i = 0; i < Wires.Length; i++)
                Terminal(p, Clamp(i), Wires[i].Color);
            p.Plate(new SKRect(128, 640, 588, 720), Material.Copper.Lit(-0.1f), 10, 4);
            for (var i = 0; i < Wires.Length; i++)
                p.Screw(Clamp(i).X, 680, 17, Material.Brass, 20 + i * 40);
            PaintBoard(p, isReady: false);
        });
        for (var i = 0; i < Wires.Length; i++)
        {
            var (name, color, from) = (Wires[i].Name, Wires[i].Color, Clamp(i));
            s.Apart($"wire-box-{name}", p =>
            {
                var wave = from.X % 50 - 25;
                p.Strand($"M{from.X} {from.Y + 62}C{from.X + 40 + wave} 380 {from.X - 50 + wave} 520 {from.X} 674", color, 30);
                foreach (var y in new[] { from.Y + 44, 674 })
                    p.Strand($"M{from.X} {y - 6}L{from.X} {y + 22}", Material.Copper.Color.Lit(0.2f), 16);
                p.Nut(from.X, from.Y + 34, 20, Material.Steel);
            });
        }
        s.Apart("wire-box-board-ready", p => PaintBoard(p, isReady: true));
    }

    private static void Terminal(Painter p, SKPoint at, SKColor color)
    {
        var r = new SKRect(at.X - 46, at.Y - 80, at.X + 46, at.Y + 70);
        p.Plate(r, new Material(new(226, 222, 208), Grain.Plaster, 1, 0.25f, 0.15f), 18, 4);
        p.Form(new SKRect(r.Left + 12, r.Top + 14, r.Right - 12, r.Top + 52), new Material(color, Grain.None, Gloss: 0.3f), 10);
        p.Form(new SKRect(at.X - 20, at.Y - 14, at.X + 20, at.Y + 56), Material.Brass, 6, upright: true);
        using var hole = Paths.Circle(at.X, at.Y + 34, 13);
        p.Fill(hole, Tone.Shade);
    }

    private static void PaintBoard(Painter p, bool isReady)
    {
        p.Plate(Board, Material.Walnut.Lit(0.1f), 16, 7);
        foreach (var y in new[] { 210f, 560 })
            p.Hinge(Paths.Rect(Board.Left - 20, y, 36, 90), Material.Brass);
        p.Copy(WireBoard.Plate, Board.Left + 8, 278, 0.37f);
        const float lampX = 890, lampY = 190;
        using (var seat = Paths.Circle(lampX, lampY, 34))
            p.Form(seat, Material.Brass, 4, 4);
        p.Ball(lampX, lampY, 24, new Material(isReady ? new(130, 226, 110) : new(70, 84, 70), Grain.None, Gloss: 0.6f));
        p.Knob(1096, 650, 18);
        if (!isReady)
            return;
        using var lamp = Paths.Circle(lampX, lampY, 24);
        p.Shining(lamp, 0.9f);
        p.Later(q => q.Glow(lampX, lampY, 110, new(120, 230, 110), 0.6f));
    }
}
