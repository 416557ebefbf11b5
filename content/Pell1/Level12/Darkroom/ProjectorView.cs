/*
 * Builds the darkroom's projector as a close-up to play in, and paints its pictures. AtProjector
 * lays out parts and areas, most of them hidden, adds the fitting steps in the order they are
 * played, and ties the script's events to what is shown or hidden. Strips makes the riddle on the
 * glass and returns its photomanager, whose events Switches then turns into lamps, lever and light
 * cones. ProjectorView models and lights the machine in picture pixels; its rectangles are at once
 * drop areas for the scene and measures for the model.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_12;
using Pell_Common.Pell_Level_12.Solving_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    /// <summary>
    /// The order is an index: Switches reads 0 as the old lamp, 1 as the wire in the clamps, 2 as
    /// the round lamp and 3 as the long one.
    /// </summary>
    private static readonly Painting[] glowing =
        [ProjectorView.OldLampGlows, ProjectorView.ClampsHum, ProjectorView.RoundLampGlows, ProjectorView.LongLampGlows];

    private void AtProjector()
    {
        var (withLens, lit) = (darkroom.Part(DarkroomRoom.ProjectorWithItsLens).Hidden(), darkroom.Part(DarkroomRoom.ProjectorLit).Hidden());
        // Two things share the painting of the white cone. Switch events show and hide white,
        // while beam comes with BG4PhotoCompleteArea and is not in the list that TurnofAll hides.
        // With a single thing the lasting light could be switched off again.
        var (red, white, beam) = (darkroom.Part(DarkroomRoom.RedCone).Hidden(), darkroom.Part(DarkroomRoom.WhiteCone).Hidden(),
            darkroom.Part(DarkroomRoom.WhiteCone).Hidden());
        darkroom.Area("bare wall", SKRectI.Ceiling(DarkroomRoom.PhotoWall)).Says("Pell_L12_BareWall");
        var onWall = darkroom.Part(DarkroomRoom.PhotoOnTheWall).Hidden();
        // The panel manager is looked up here and not at the click, so it has to exist before this
        // method runs.
        onWall.Clicked.Calls(Hub.InnerPanelManager!.OpenNewInnerPanel, PhotoFromNear);
        script.lights_On = photoOnWall = onWall;

        var projector = ZoomShot(26, darkroom.Area("projector", 876, 434, 254, 336), ProjectorView.Ground);
        var fit = StepsIn(31, projector);
        var dark = projector.Area("dark glass", ProjectorView.Bed).Says(Line(28));
        script.phototext = dark.Words;
        var shines = projector.Part(ProjectorView.GlassGlows).Hidden();
        // The clickable glass lies inside a group so that the step which lays the strips can take
        // the group away, whatever the script has done to the glass itself.
        var bare = projector.Group("glass without strips");
        var glass = bare.Area("glowing glass", ProjectorView.Bed).Refuses("Pell_L12_InMyCoat").Hidden();
        var photo = projector.Collectable(Photo, ProjectorView.PhotoTakenUp).Hidden();
        photo.Taken.Calls(script.ShowTaskThreeCompleted).Says("Pell_L12_WallKeepsIt");
        // Indices for the steps below: 0 lens, 1 wire, 2 round lamp, 3 long lamp. In glowing, 0 is
        // the old lamp instead, so the two arrays can't share a loop.
        Thing[] parts = [.. new[]
        {
            ProjectorView.LensInTheTube, ProjectorView.WireInTheClamps, ProjectorView.RoundLampInItsSocket,
            ProjectorView.LongLampInItsSocket,
        }.Select(part => projector.Part(part).Hidden())];
        var laid = ProjectorView.StripsOnTheGlass.Select(strip => projector.Part(strip).Hidden()).ToList();
        var switches = projector.Group("switches");
        // Nothing is missing any more: she switches it on herself, and it stays so.
        var light = projector.Group("light that stays").Hidden();
        // A second lever in the same position, needed because the group with the working one is
        // hidden when this group appears. It answers with a line and never reaches Turnof.
        light.Part(ProjectorView.SwitchOff).Says("Pell_L12_StaysOn");
        foreach (var part in glowing)
            light.Part(part);
        // One event trades the switched state for the lasting one. Red, white and withLens are
        // named singly because they belong to the darkroom, so hiding the group of switches would
        // leave them visible.
        script.BG4PhotoCompleteArea.Hides(dark, switches, red, white, withLens).Shows(shines, glass, light, beam, lit);
        script.LightIsOn.Calls(Sound(HouseSounds.LampOn).Play);
        var bed = projector.Group("strips on the glass").Hidden();

        fit.Drop(Lens, ProjectorView.Tube).ThenNext().Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(parts[0])).Shows(withLens)
            .Started.Calls(script.photo1);
        // The turn goes to 8 and back to 0, so the lens ends exactly as it was painted.
        fit.Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(0.8f, clip => clip.Turn(parts[0], 8, until: 0.5f).Turn(parts[0], 0, 0.5f));
        fit.Drop(Wire, ProjectorView.Clamps).Sounds(HouseSounds.Sparks).Plays(0.5f, clip => clip.Appear(parts[1]))
            .Started.Calls(script.photo4);
        // Each socket names the other lamp, so a mixed-up lamp gets a line of its own about the
        // socket.
        fit.Drop(RoundLamp, ProjectorView.RoundSocket).Refuses("Pell_L12_OtherSocket", LongLamp).ThenNext()
            .Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(parts[2])).Started.Calls(script.photo2);
        fit.Automatic();
        fit.Click(glass).Later().Plays(LevelManager_12.LaySeconds, clip =>
        {
            // The strips follow one another 0.4 apart: strip 0 has the times 0.1 and 0.35, strip 4
            // has 1.7 and 1.95, and the paper sounds at the first of each pair. The riddle's bed
            // is shown at LaySeconds, the length of the clip, so LaySeconds has to stay above the
            // last strip's time.
            foreach (var (i, strip) in laid.Index())
                clip.Appear(strip, 0.1f + i * 0.4f, 0.35f + i * 0.4f).At(0.1f + i * 0.4f, Sound(HouseSounds.Paper).Play);
            clip.Show(bed, LevelManager_12.LaySeconds);
        }).Hides(bare).Started.Calls(script.AllbjectHasDroped);
        // Riddle and laid strips go in the same step that brings the photo, because it is painted
        // over the same glass.
        fit.Automatic().Hides([bed, .. laid]).Shows(photo);
        fit.Drop(LongLamp, ProjectorView.LongSocket).Refuses("Pell_L12_OtherSocket", RoundLamp).Sounds(HouseSounds.GlassClink)
            .Plays(0.5f, clip => clip.Appear(parts[3])).Started.Calls(script.photo3);
        Switches(switches, Strips(bed), red, white);
    }

    private photomanager Strips(Place bed)
    {
        var board = new StripsBoard();
        // StripsBoard fills Board only in Arrange, and it is null until then. The riddle therefore
        // has to be built from the board before the lines below read board.Board.
        strips = Riddle(4, bed, board).Tips(5, 4);
        board.Board.Onclick = false;        // the script lets them be moved
        script.photomanager = board.Board;
        script.photosolving = strips.Manager;
        strips.Opened.Says("Pell_L12_How_Strips");
        strips.Manager.OnSolvingSideHint.Calls(script.SolvingSideHint);
        strips.Solved.Calls(script.AftercompletedPhotosolving);
        // One hidden picture serves both the script and the riddle's manager, so either of them
        // showing it changes what the other holds.
        script.SolvingPhoto = bed.Part(ProjectorView.PhotoInSmall).Hidden();
        strips.Manager.SolvingSideHint = script.SolvingPhoto;
        return board.Board;
    }

    /// <summary>
    /// A click only asks the manager; lever, lamps and cones change when its events answer.
    /// StateBulp1 brings the old lamp with the red cone, and allbulb trades red for white.
    /// TurnofAll must list whatever the other events can show, or it would stay lit after switching
    /// off.
    /// </summary>
    private void Switches(Place switches, photomanager light, Thing red, Thing white)
    {
        var (on, off) = (switches.Part(ProjectorView.SwitchOn).Sounds(HouseSounds.LampOn),
            switches.Part(ProjectorView.SwitchOff).Sounds(HouseSounds.LampOn).Hidden());
        on.Clicked.Calls(light.TapandShowLight).Calls(script.SayWhatLightLacks);
        off.Clicked.Calls(light.Turnof);
        lightOff = off;
        Thing[] glow = [.. glowing.Select(part => switches.Part(part).Hidden())];
        light.StateBulp1.Hides(on).Shows(off, glow[0], red);
        light.WireDragged.Shows(glow[1]);
        light.StateBulb2.Shows(glow[2]);
        light.StateBulb3.Shows(glow[3]);
        light.allbulb.Hides(red).Shows(glow[2], glow[3], white);
        light.TurnofAll.Hides([off, .. glow, red, white]).Shows(on);
        // Counted from 0 in the order AtProjector adds them, these are the drops of the wire, the
        // round lamp and the long lamp. A step put in before them shifts the numbers.
        foreach (var step in new[] { 2, 3, 7 })
            Step(31, step).Record.LocalizationText = Line(30);
    }
}

/// <summary>An empty tube, two sockets, two clamps, and a bed of glass with six frames.</summary>
internal sealed class ProjectorView() : SmallSet(LibraryLight.Darkroom, centimetre: 10, above: 4, far: 260)
{
    /// <summary>
    /// Left, top, width and height in pixels. RoundSocket runs from 430 to 600, so its middle is
    /// 515; LongSocket has its middle at 725. The lamps and their glows repeat these middles as
    /// plain numbers and have to be moved by hand.
    /// </summary>
    public static readonly SKRectI Tube = SKRectI.Create(60, 130, 260, 240), RoundSocket = SKRectI.Create(430, 90, 170, 220),
        LongSocket = SKRectI.Create(640, 90, 170, 220),
        Clamps = SKRectI.Create(850, 120, 190, 190), Switch = SKRectI.Create(1080, 110, 130, 230),
        Bed = SKRectI.Create(120, 480, 1020, 310);

    /// <summary>
    /// Ten pixels to the centimetre, the same scale as in the base call; with two different scales,
    /// things placed by pixels and things placed by centimetres would drift apart.
    /// </summary>
    private static readonly Elevation Plan = new(10);
    /// <summary>
    /// House is given by its edges, not by its size: from 300 to 1236 it is 936 wide, and from 44
    /// to 420 it is 376 high.
    /// </summary>
    private static readonly SKRect House = new(300, 44, 1236, 420), Glass = SKRect.Create(Bed.Location, Bed.Size);

    private static readonly Material Copper = LibraryLight.Copper, Iron = new(new(98, 92, 108), Grain.Plaster, 1, 0.3f, 0.4f),
        Enamel = new(new(206, 82, 66), Grain.Plaster, 1, 0.2f, 0.5f), Cream = Makings.Glaze(new(226, 212, 190)), Brass = Material.Brass;

    private static readonly SKColor Warm = new(255, 214, 140);

    /// <summary>
    /// Static initialisers run in the order of the text, so View has to stand above the paintings
    /// that call it. The names given to Part are the ones that Build and Air give to Apart, and
    /// must be changed in both places.
    /// </summary>
    private static readonly ProjectorView View = new();
    public static Painting Ground { get; } = View.Background("projector");
    public static Painting LensInTheTube { get; } = View.Part("lens-in-the-tube");
    public static Painting RoundLampInItsSocket { get; } =
        View.Part("round-lamp-in-its-socket");
    public static Painting LongLampInItsSocket { get; } = View.Part("long-lamp-in-its-socket");
    public static Painting WireInTheClamps { get; } = View.Part("wire-in-the-clamps");
    public static Painting GlassGlows { get; } = View.Part("glass-glows");
    /// <summary>
    /// Named for what a click does, not for what is seen: SwitchOn is the lever that is down while
    /// the light is off, and SwitchOff is the raised one.
    /// </summary>
    public static Painting SwitchOn { get; } = View.Part("switch-on");
    public static Painting SwitchOff { get; } = View.Part("switch-off");
    public static Painting OldLampGlows { get; } = View.Part("old-lamp-glows");
    public static Painting ClampsHum { get; } = View.Part("clamps-hum");
    public static Painting RoundLampGlows { get; } = View.Part("round-lamp-glows");
    public static Painting LongLampGlows { get; } = View.Part("long-lamp-glows");
    /// <summary>As they are laid down, one after the other.</summary>
    public static Painting[] StripsOnTheGlass { get; } =
        [.. Enumerable.Range(0, DarkPhoto.Strips).Select(i => View.Part($"strip-{i}"))];
    public static Painting PhotoTakenUp { get; } = View.Part("photo-taken-up");
    public static Painting PhotoInSmall { get; } = View.Part("photo-in-small");

    /// <summary>In six frames, one of which stays empty.</summary>
    public static SKRectI StripPlace(int number) =>
        SKRectI.Create(Bed.Left + 26 + (number == 0 ? 0 : number + 1) * 170, Bed.Top + 8, 125, 306);

    protected override void Behind(Painter p) => LibraryGrounds.Darkroom(p);

    protected override void Build(Set set)
    {
        set.Shape(Bench);
        set.Shape(LampHouse);
        set.Shape(c => Barrel(c, false));
        set.Apart("lens-in-the-tube", new(c => Barrel(c, true)), 0, 0, 0);
        // Here x is in centimetres from the middle of the picture at pixel 630: (515 - 630) / 10 =
        // -11.5 puts the round lamp in the middle of its socket, and (725 - 630) / 10 = 9.5 the
        // long one.
        set.Apart("round-lamp-in-its-socket", LibraryFinds.RoundLamp, -11.5f, -14, -3, scale: 0.9f);
        set.Apart("long-lamp-in-its-socket", LibraryFinds.LongLamp, 9.5f, -14, -3, scale: 0.72f);
        // The ends at 896 and 994 meet the brass plates that LampHouse sets 46 pixels in from
        // either side of Clamps: 850 + 46 and 1040 - 46.
        set.Apart("wire-in-the-clamps", new(c => Plan.Bend(c, Makings.Glaze(new(232, 180, 70)), 9,
            (896, 196, 4), (898, 236, 4.6f), (912, 268, 5), (945, 280, 5.2f), (978, 268, 5), (992, 236, 4.6f), (994, 196, 4))), 0, 0, 0);
        set.Apart("switch-on", new(c => Lever(c, false)), 0, 0, 0);
        set.Apart("switch-off", new(c => Lever(c, true)), 0, 0, 0);
    }

    private static void Bench(Clay c)
    {
        c.Block(Material.Walnut.Lit(0.1f), new(0, 25, -13), new(150, 46, 20), 1.2f);
        c.Block(Material.Walnut.Lit(0.2f), new(0, 1.6f, -11), new(150, 2.6f, 26), 0.9f);
        Plan.Slab(c, Iron, Glass.Shrink(-28), -4, 0.8f, 1.4f);
        // The opening is cut out of the iron before the glass goes in, and the glass is a little
        // smaller than the hole. A negative Shrink makes a rectangle larger, which gives the iron
        // its rim of 28.
        Plan.Slab(c, Iron, Glass, -1, 20, 0.5f, cut: true);
        Plan.Slab(c, Makings.Glass(new(128, 100, 106)), Glass.Shrink(-4), -2, -0.8f, 0.2f);
        // Five bars make six frames, as the bed is 1020 wide and 6 * 170 is 1020. The 5 taken off
        // centres a bar of 10 on the border: the first runs from 285 to 295.
        for (var i = 1; i < 6; i++)
            Plan.Slab(c, Iron, Paths.Rect(Glass.Left + i * 170 - 5, Glass.Top, 10, Glass.Height), -1, 0.2f, 0.2f);
        Plan.Screws(c, Glass.Shrink(-28), 13, 7, 0.8f);
    }

    /// <summary>Red enamel with copper edges: two sockets, two clamps, and a switch.</summary>
    private static void LampHouse(Clay c)
    {
        Plan.Slab(c, Enamel, House, -14, 2, 3);
        // The sockets are cut from the enamel before their backs and copper edges are added, so
        // that the cut can't take those away as well.
        foreach (var socket in new[] { RoundSocket, LongSocket })
            Plan.Slab(c, Makings.Dark, SKRect.Create(socket.Location, socket.Size), -9, 20, 1.6f, cut: true);
        Plan.Slab(c, Copper, new(House.Left - 6, House.Top - 4, House.Right + 6, House.Top + 22), -14, 3, 1);
        Plan.Slab(c, Copper, new(House.Left - 6, House.Bottom - 24, House.Right + 6, House.Bottom + 4), -14, 3, 1);
        // Nine studs, from 330 to 330 + 8 * 109 = 1202, which leaves about the same space at both
        // ends of the house.
        for (var i = 0; i < 9; i++)
            c.Ball(Copper.Lit(0.2f), Plan.At(House.Left + 30 + i * 109, House.Bottom - 10, 3), new Vector3(0.7f, 0.7f, 0.5f));
        foreach (var socket in new[] { RoundSocket, LongSocket })
        {
            var r = SKRect.Create(socket.Location, socket.Size);
            Plan.Slab(c, Makings.Dark.Lit(0.1f), r.Shrink(-3), -10, -8.6f, 0.2f);
            foreach (var side in new[] { r.Left, r.Right })
                Plan.Bend(c, Copper, 5, (side, r.Top + 16, 2), (side, r.Bottom - 16, 2));
            Plan.Bend(c, Copper, 5, (r.Left + 14, r.Top, 2), (r.Right - 14, r.Top, 2));
            Plan.Bend(c, Copper, 5, (r.Left + 14, r.Bottom, 2), (r.Right - 14, r.Bottom, 2));
            using (Plan.From(c, r.MidX, r.Bottom - 2, -3))
                c.Turned(Brass, "M0 0L3.8 0L3.4 -4L0 -4Z", 0.4f);
        }
        var clamps = SKRect.Create(Clamps.Location, Clamps.Size);
        Plan.Slab(c, Cream, clamps, 1, 3, 1.4f);
        foreach (var x in new[] { clamps.Left + 46, clamps.Right - 46 })
        {
            Plan.Slab(c, Brass, new(x - 17, clamps.Top + 24, x + 17, clamps.Top + 92), 2.6f, 4, 0.5f);
            c.Screw(Plan.At(x, clamps.Top + 50, 4.2f), 1.3f);
        }
        var plate = SKRect.Create(Switch.Location, Switch.Size);
        Plan.Slab(c, Cream, plate, 1, 3, 1.8f);
        Plan.Slab(c, Makings.Dark, new(plate.MidX - 11, plate.Top + 46, plate.MidX + 11, plate.Bottom - 46), 2.6f, 3.5f, 0.5f);
        Plan.Screws(c, plate, 17, 6, 3);
        // The old lamp, which is there from the start. Its glow in Air repeats 366, 330, so both
        // have to be moved together.
        Plan.Disc(c, Brass, 366, 330, 26, 1.6f, 2.8f);
        c.Ball(Makings.Glaze(new(128, 44, 40)), Plan.At(366, 330, 2.8f), new Vector3(1.7f, 1.7f, 1.2f));
        for (var i = 0; i < 4; i++)          // it gets warm
            Plan.Slab(c, Makings.Dark, Paths.Rect(336, 120 + i * 26, 62, 10), 1.6f, 2.3f, 0.3f);
    }

    /// <summary>The tube at its left end, that looks half at the viewer; or the lens in it.</summary>
    private static void Barrel(Clay c, bool isLens)
    {
        // Tube and lens share this frame. The tube's dark hollow reaches to -28 along its axis and
        // the lens lies from -25 to -30.8, so it closes the open end and follows if the frame is
        // turned or moved.
        using var tube = c.At(-32, -18.9f, -3, 40, 0, -90, 0.76f);
        if (isLens)
        {
            c.Turned(Brass, "M0 -25L11.6 -25L11.6 -29.4L9.4 -29.4L9.4 -27L0 -27Z", 0.5f);
            c.Turned(Makings.Glass(new(170, 216, 230)), "M0 -26L9.4 -26C7 -29 4 -30.4 0 -30.8Z", 0.3f);
            return;
        }
        c.Turned(Copper, "M0 0L14 0L11 -8L0 -8Z", 0.6f);
        c.Turned(Iron, "M0 -6L11 -6L11 -26L0 -26Z", 0.8f);
        c.Turned(Makings.Dark, "M0 -10L9 -10L9 -28L0 -28Z", 0.3f, cut: true);
        foreach (var y in new[] { -9f, -16, -25 })
            c.Hoop(Copper.Lit(0.1f), y, 11, 0.9f);
    }

    /// <summary>
    /// A smaller y is higher up. The tip lies at 110 + 58 = 168 when up and at 340 - 58 = 282 when
    /// down, both within the slot that LampHouse cuts from 156 to 294.
    /// </summary>
    private static void Lever(Clay c, bool isUp)
    {
        var r = SKRect.Create(Switch.Location, Switch.Size);
        var tip = isUp ? r.Top + 58 : r.Bottom - 58;
        c.Rod(Material.Steel.Lit(0.14f), 0.9f, 0.8f, 0, Plan.At(r.MidX, r.MidY, 3), Plan.At(r.MidX, tip, 6));
        c.Ball(Makings.Glaze(isUp ? new(96, 170, 92) : new(60, 52, 66)), Plan.At(r.MidX, tip, 7), 1.9f);
    }

    protected override void Air(Scenery s)
    {
        // The position in this array is the order of laying, the value is the strip's number in
        // the photo. It is StripsBoard.Mixed without its gap, so the riddle opens with the strips
        // where they were laid. For example strip-1 shows number 0 at 120 + 26 + 2 * 170 = 486, in
        // the third frame, and the second stays empty.
        foreach (var (i, strip) in new[] { 3, 0, 4, 1, 2 }.Index())
            s.Apart($"strip-{i}",
                p => p.Put(ThreeFriends.Strip(strip, 0.2f), StripPlace(i).Left + 59, StripPlace(i).Top + 286, 276, Footing.Lying));
        s.Apart("glass-glows", p =>
        {
            using var bed = Paths.Box(SKRect.Create(Bed.Location, Bed.Size));
            p.Blend(bed, new(0, 480), new(0, 790), new(255, 246, 220), new(255, 226, 176));
            p.Shining(bed);
            // The light is painted over the whole bed and would cover the modelled bars, so they
            // are drawn again. The numbers repeat the edges of Bed and the width of a frame.
            for (var i = 1; i < 6; i++)
                p.Line(120 + i * 170, 480, 120 + i * 170, 790, Iron.Color, 9);
            p.Later(q => q.Glow(630, 630, 560, Warm, 0.3f));
        });
        s.Apart("old-lamp-glows", p => Shine(p, Paths.Circle(366, 330, 16), 110, 0.5f));
        s.Apart("clamps-hum", p =>
        {
            using var wire = Paths.Parse("M896 200C900 306 990 306 994 200");
            p.Line(wire, new(255, 240, 190), 7);
            p.Later(q => q.Glow(945, 290, 110, Warm, 0.5f));
        });
        s.Apart("round-lamp-glows", p => Shine(p, Paths.Circle(515, 168, 60), 190, 0.7f));
        s.Apart("long-lamp-glows", p => Shine(p, Paths.Box(new SKRect(700, 82, 750, 241), 25), 190, 0.7f));
        s.Apart("photo-taken-up", p =>
        {
            // 388 + 484 = 872, so the photo fills the rectangle that shines and has its middle at
            // 630, like the bed.
            ThreeFriends.Draw(p, 388, 480, 484);
            p.Shining(Paths.Box(new SKRect(388, 480, 872, 790)));
        });
        s.Apart("photo-in-small", p =>
        {
            // The parchment leaves a margin of 12: it starts at 434 and the photo at 446, and 446
            // + 376 ends 12 before 834.
            p.Plate(new SKRect(434, 92, 834, 356), Material.Parchment, 6, 5);
            ThreeFriends.Draw(p, 446, 104, 376);
        });
    }

    /// <summary>A lamp that was glass becomes light, brightest where its wire is.</summary>
    private static void Shine(Painter p, SKPath glass, float reach, float strength)
    {
        // The path belongs to this method, which disposes of it; callers hand over a new one and
        // don't keep it.
        using (glass)
        {
            // A copy of the bounds, so that the glow given to Later needs no path, which may be
            // gone by the time it is drawn.
            var b = glass.Bounds;
            p.Fill(glass, new SKColor(255, 206, 120).Fade(0.75f));
            // The bright core scales with the lamp: the round one is 120 wide, so its oval is
            // drawn in by 24 and softened by 14.4. Inside keeps that softness from spilling over
            // the glass.
            using (p.Inside(glass))
                p.SoftFill(Paths.Oval(b.Shrink(b.Width * 0.2f)), new SKColor(255, 250, 226), b.Width * 0.12f);
            p.Shining(glass, 0.8f);
            p.Later(q => q.Glow(b.MidX, b.MidY, reach, Warm, strength));
        }
    }
}
