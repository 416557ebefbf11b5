using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_12;
using Pell_Common.Pell_Level_12.Solving_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private static readonly Painting[] glowing =
        [ProjectorView.OldLampGlows, ProjectorView.ClampsHum, ProjectorView.RoundLampGlows, ProjectorView.LongLampGlows];

    private void AtProjector()
    {
        var (red, white, beam) = (darkroom.Part(DarkroomRoom.RedCone).Hidden(), darkroom.Part(DarkroomRoom.WhiteCone).Hidden(),
            darkroom.Part(DarkroomRoom.WhiteCone).Hidden());
        darkroom.Area("bare wall", SKRectI.Ceiling(DarkroomRoom.PhotoWall)).Says("Pell_L12_BareWall");
        var onWall = darkroom.Part(DarkroomRoom.PhotoOnTheWall).Hidden();
        onWall.Clicked.Calls(Hub.InnerPanelManager!.OpenNewInnerPanel, PhotoFromNear);
        script.lights_On = onWall;

        var projector = ZoomShot(26, darkroom.Area("projector", 876, 434, 254, 336), ProjectorView.Ground);
        var fit = StepsIn(31, projector);
        var dark = projector.Area("dark glass", ProjectorView.Bed).Says(Line(28));
        script.phototext = dark.Object.Require<Pell_Common.OnClickShowText>();
        var shines = projector.Part(ProjectorView.GlassGlows).Hidden();
        var bare = projector.Group("glass without strips");
        var glass = bare.Area("glowing glass", ProjectorView.Bed).Hidden();
        var photo = projector.Collectable(Photo, ProjectorView.PhotoTakenUp).Hidden();
        photo.Taken.Calls(script.ShowTaskThreeCompleted);
        Thing[] parts = [.. new[]
        {
            ProjectorView.LensInTheTube, ProjectorView.WireInTheClamps, ProjectorView.RoundLampInItsSocket,
            ProjectorView.LongLampInItsSocket,
        }.Select(part => projector.Part(part).Hidden())];
        var laid = ProjectorView.StripsOnTheGlass.Select(strip => projector.Part(strip).Hidden()).ToList();
        var switches = projector.Group("switches");
        // Nothing is missing any more: she switches it on herself, and it stays so.
        var light = projector.Group("light that stays").Hidden();
        light.Part(ProjectorView.SwitchOff).Says("Pell_L12_StaysOn");
        foreach (var part in glowing)
            light.Part(part);
        script.BG4PhotoCompleteArea.Hides(dark, switches, red, white).Shows(shines, glass, light, beam);
        script.LightIsOn.Calls(Sound(HouseSounds.LampOn).Play);
        var bed = projector.Group("strips on the glass").Hidden();

        fit.Drop(Lens, ProjectorView.Tube).ThenNext().Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(parts[0]))
            .Started.Calls(script.photo1);
        fit.Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(0.8f, clip => clip.Turn(parts[0], 8, until: 0.5f).Turn(parts[0], 0, 0.5f));
        fit.Drop(Wire, ProjectorView.Clamps).Sounds(HouseSounds.Sparks).Plays(0.5f, clip => clip.Appear(parts[1]))
            .Started.Calls(script.photo4);
        fit.Drop(RoundLamp, ProjectorView.RoundSocket).Refuses("Pell_L12_OtherSocket", LongLamp).ThenNext()
            .Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(parts[2])).Started.Calls(script.photo2);
        fit.Automatic();
        fit.Click(glass).Later().Says("Pell_L12_InMyCoat").Plays(LevelManager_12.LaySeconds, clip =>
        {
            foreach (var (i, strip) in laid.Index())
                clip.Appear(strip, 0.1f + i * 0.4f, 0.35f + i * 0.4f).At(0.1f + i * 0.4f, Sound(HouseSounds.Paper).Play);
            clip.Show(bed, LevelManager_12.LaySeconds);
        }).Hides(bare).Started.Calls(script.AllbjectHasDroped);
        fit.Automatic().Hides([bed, .. laid]).Shows(photo);
        fit.Drop(LongLamp, ProjectorView.LongSocket).Refuses("Pell_L12_OtherSocket", RoundLamp).Sounds(HouseSounds.GlassClink)
            .Plays(0.5f, clip => clip.Appear(parts[3])).Started.Calls(script.photo3);
        Switches(switches, Strips(bed), red, white);
    }

    private photomanager Strips(Place bed)
    {
        var board = new StripsBoard();
        strips = Riddle(4, bed, board).Tips(5, 4);
        board.Board.Onclick = false;        // the script lets them be moved
        script.photomanager = board.Board;
        script.photosolving = strips.Manager;
        strips.Opened.Says("Pell_L12_How_Strips");
        strips.Manager.OnSolvingSideHint.Calls(script.SolvingSideHint);
        strips.Solved.Calls(script.AftercompletedPhotosolving);
        script.SolvingPhoto = bed.Part(ProjectorView.PhotoInSmall).Hidden();
        strips.Manager.SolvingSideHint = script.SolvingPhoto;
        return board.Board;
    }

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
        foreach (var step in new[] { 2, 3, 7 })
            Step(31, step).Record.LocalizationText = Line(30);
    }
}

/// <summary>An empty tube, two sockets, two clamps, and a bed of glass with six frames.</summary>
internal sealed class ProjectorView() : CloseUp(LibraryLight.Darkroom)
{
    public static readonly SKRectI Tube = SKRectI.Create(60, 130, 260, 240), RoundSocket = SKRectI.Create(430, 90, 170, 220),
        LongSocket = SKRectI.Create(640, 90, 170, 220),
        Clamps = SKRectI.Create(850, 120, 190, 190), Switch = SKRectI.Create(1080, 110, 130, 230),
        Bed = SKRectI.Create(120, 480, 1020, 310);

    private static readonly Material Copper = LibraryLight.Copper, Iron = Material.Iron.Lit(0.18f);
    private static readonly SKColor Warm = new(255, 214, 140);

    private static readonly ProjectorView View = new();
    public static Painting Ground { get; } = View.Background("projector");
    public static Painting LensInTheTube { get; } = View.Part("lens-in-the-tube");
    public static Painting RoundLampInItsSocket { get; } =
        View.Part("round-lamp-in-its-socket");
    public static Painting LongLampInItsSocket { get; } = View.Part("long-lamp-in-its-socket");
    public static Painting WireInTheClamps { get; } = View.Part("wire-in-the-clamps");
    public static Painting GlassGlows { get; } = View.Part("glass-glows");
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

    protected override void Arrange(Scenery s)
    {
        foreach (var (i, strip) in new[] { 3, 0, 4, 1, 2 }.Index())
            s.Apart($"strip-{i}",
                p => p.Put(ThreeFriends.Strip(strip, 0.2f), StripPlace(i).Left + 59, StripPlace(i).Top + 286, 276, Footing.Lying));
        s.OnBack(p =>
        {
            LibraryGrounds.Darkroom(p);
            p.Form("M300 50L1236 50L1236 410L300 410Z", LibraryLight.Enamel.Of(new(206, 88, 72)), 20, 16);
            p.Form("M320 80L320 390L240 360L240 120Z", Copper, 10, 8);
            p.Form("M244 110L244 370L90 350L90 130Z", Iron, 10, 8);
            p.Fill(Paths.Oval(new SKRect(56, 138, 138, 344)), Tone.Shade);
            p.Line(Paths.Oval(new SKRect(56, 138, 138, 344)), Iron.Color.Lit(0.2f), 10);
            p.MetalRing(366, 330, 26, 16, Material.Brass);
            p.Ball(366, 330, 17, new(new(120, 40, 36), Grain.None, Gloss: 0.8f));
            Socket(p, RoundSocket, isRound: true);
            Socket(p, LongSocket, isRound: false);
            var clamps = SKRect.Create(Clamps.Location, Clamps.Size);
            p.Plate(clamps, LibraryLight.Enamel, 14, 5);
            foreach (var x in new[] { clamps.Left + 46, clamps.Right - 46 })
            {
                p.Screw(x, clamps.Top + 50, 20, Material.Brass, x);
                p.Form(Paths.Rect(x - 16, clamps.Top + 92, 32, 64), Material.Brass, 6, upright: true);
            }
            p.Form(new SKRect(-20, 440, 1280, 900), Material.Walnut.Lit(0.06f), 10);
            var bed = SKRect.Create(Bed.Location, Bed.Size);
            p.Plate(bed.Shrink(-26), Iron, 18, 8);
            p.Blend(bed, new(90, 70, 78), new(146, 116, 120));
            for (var i = 1; i < 6; i++)
                p.Line(bed.Left + i * 170, bed.Top, bed.Left + i * 170, bed.Bottom, Iron.Color, 9);
            p.Sink(bed, 8);
        });
        s.Apart("lens-in-the-tube", p =>
        {
            p.Form(Paths.Oval(new SKRect(30, 116, 160, 366)), Material.Brass, 9, 10);
            using var glass = Paths.Oval(new SKRect(52, 146, 140, 336));
            p.Blend(glass, new(60, 150), new(140, 336), new(214, 244, 246), new(90, 144, 168), new(180, 224, 232));
            p.Line(Paths.Parse("M74 250C70 210 78 186 92 170"), SKColors.White, 9);
        });
        s.Apart("round-lamp-in-its-socket", p => p.Put(LibraryThings.RoundLamp, 515, 292, 190, Footing.Free));
        s.Apart("long-lamp-in-its-socket", p => p.Put(LibraryThings.LongLamp, 725, 292, 214, Footing.Free));
        s.Apart("wire-in-the-clamps", p => p.Strand("M896 230C900 330 990 330 994 230", new(226, 178, 70), 15));
        s.Apart("glass-glows", p =>
        {
            using var bed = Paths.Box(SKRect.Create(Bed.Location, Bed.Size));
            p.Blend(bed, new(0, 480), new(0, 790), new(255, 246, 220), new(255, 226, 176));
            p.Shining(bed);
            for (var i = 1; i < 6; i++)
                p.Line(120 + i * 170, 480, 120 + i * 170, 790, Iron.Color, 9);
            p.Later(q => q.Glow(630, 630, 560, Warm, 0.3f));
        });
        s.Apart("switch-on", p => p.Lever(SKRect.Create(Switch.Location, Switch.Size), isUp: false));
        s.Apart("switch-off", p => p.Lever(SKRect.Create(Switch.Location, Switch.Size), isUp: true));
        s.Apart("old-lamp-glows", p => Shine(p, Paths.Circle(366, 330, 16), 110, 0.5f));
        s.Apart("clamps-hum", p =>
        {
            using var wire = Paths.Parse("M900 246C904 326 986 326 990 246");
            p.Line(wire, new(255, 240, 190), 7);
            p.Later(q => q.Glow(945, 290, 110, Warm, 0.5f));
        });
        s.Apart("round-lamp-glows", p => Shine(p, Paths.Circle(515, 168, 60), 190, 0.7f));
        s.Apart("long-lamp-glows", p => Shine(p, Paths.Box(new SKRect(700, 82, 750, 241), 25), 190, 0.7f));
        s.Apart("photo-taken-up", p =>
        {
            ThreeFriends.Draw(p, 388, 480, 484);
            p.Shining(Paths.Box(new SKRect(388, 480, 872, 790)));
        });
        s.Apart("photo-in-small", p =>
        {
            p.Plate(new SKRect(434, 92, 834, 356), Material.Parchment, 6, 5);
            ThreeFriends.Draw(p, 446, 104, 376);
        });
    }

    private static void Socket(Painter p, SKRectI place, bool isRound)
    {
        var r = SKRect.Create(place.Location, place.Size);
        p.Fill(r, new(50, 26, 34), 20);
        p.Hollow(r, 26, 20);
        using (var outline = isRound ? Paths.Circle(r.MidX, r.Top + 76, 56)
            : Paths.Box(Paths.Rect(r.MidX - 30, r.Top + 14, 60, 140), 28))
            p.Line(outline, new SKColor(255, 196, 170).Fade(0.5f), 5);
        p.Form(Paths.Rect(r.MidX - 36, r.Bottom - 50, 72, 46), Material.Brass, 8, upright: true);
    }

    /// <summary>A lamp that was glass becomes light, brightest where its wire is.</summary>
    private static void Shine(Painter p, SKPath glass, float reach, float strength)
    {
        using (glass)
        {
            var b = glass.Bounds;
            p.Fill(glass, new SKColor(255, 206, 120).Fade(0.75f));
            using (p.Inside(glass))
                p.SoftFill(Paths.Oval(b.Shrink(b.Width * 0.2f)), new SKColor(255, 250, 226), b.Width * 0.12f);
            p.Shining(glass, 0.8f);
            p.Later(q => q.Glow(b.MidX, b.MidY, reach, Warm, strength));
        }
    }
}
