using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private ZoomShot AtSteelBox()
    {
        var box = ZoomShot(24, records.Area("steel box", 580, 552, 206, 196).Hidden(), SteelBox.Ground);
        var open = StepsIn(24, box);
        var empty = records.Part(RecordsRoom.SteelBoxEmpty).Hidden();
        var film = box.Collectable(Film, SteelBox.BoxFilm).Hidden();
        var (lid, solved) = (box.Part(SteelBox.BoxLid), box.Part(SteelBox.BoxLidSolved).Hidden());
        var square = ZoomShot(23, box.Area("nine signs", 230, 60, 800, 740), SteelBox.Ground);
        open.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(1.4f, clip => clip.Appear(solved, until: 0).Vanish(lid, until: 0).Appear(film, until: 0.1f)
                .Vanish(solved, 0.7f))
            .Hides(square).Shows(empty);
        signsLock = Riddle(7, square, new SignsBoard(), tips: 14);
        signsLock.Solved.Calls(script.BoxSolvingOpen);
        square.Opened.Calls(script.TellHowSignsMove);
        script.SolvingBg4Custom = signsLock.Manager;
        script.SolvingBG4Text = signsLock.CoveredBy(square.Area("who sits where", 180, 20, 900, 820).Says(Line(26)));
        return box;
    }
}

/// <summary>A steel box: nine signs on its lid, and the film of April in it.</summary>
internal sealed class SteelBox() : CloseUp(ClinicLight.Records)
{
    private static readonly SteelBox View = new();
    public static Painting Ground { get; } = View.Background("steel-box");
    public static Painting BoxFilm { get; } = View.Part("box-film");
    public static Painting BoxLid { get; } = View.Part("box-lid");
    public static Painting BoxLidSolved { get; } = View.Part("box-lid-solved");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Steel.Of(new(96, 106, 112)));
            p.Plate(new SKRect(130, 40, 1130, 820), ClinicLight.Steel, 40, 14);
            var inside = new SKRect(210, 120, 1050, 740);
            p.Shape(inside, Material.Velvet.Of(new(48, 84, 88)), 16);
            p.Hollow(inside, 60, 16);
        });
        s.Apart("box-film", p => p.Put(ClinicItems.Film, 630, 650, 430, Footing.Lying));
        s.Apart("box-lid", p => RecordsRoom.SteelBox(p, new SKRect(100, 20, 1160, 840), SignsBoard.Mixed));
        s.Apart("box-lid-solved", p => RecordsRoom.SteelBox(p, new SKRect(100, 20, 1160, 840), ClinicItems.Signs));
    }
}
