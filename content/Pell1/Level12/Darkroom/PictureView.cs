using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtPicture()
    {
        var hung = darkroom.Part(DarkroomRoom.Picture);
        ZoomShot(27, darkroom.Area("picture", 884, 190, 144, 168), PictureView.Ground)
            .Collectable(Picture, PictureView.PictureOnItsNail).Hides(hung);
        var frame = Container(3, Picture, PicturePanel.Ground);
        var unscrew = StepsIn(23, frame, inOrder: true);
        var key = frame.Collectable(FlatKey, PicturePanel.FlatKeyBehindThePicture).Hidden();
        var wire = frame.Collectable(Wire, PicturePanel.WireBehindThePicture).Hidden().Below(key);
        wire.Taken.Calls(script.RemovePhotoframeinner);
        var back = frame.Part(PicturePanel.BackOfThePicture);
        var screws = frame.Part(PicturePanel.ScrewsOfThePicture);
        var loose = frame.Area("loose back", 270, 60, 720, 740).Hidden();
        unscrew.Drop(Screwdriver, PicturePanel.BackOfThePicture).Says(Line(26)).Sounds(HouseSounds.GearTurns)
            .Plays(1, clip => clip.Turn(screws, 4, until: 0.3f).Vanish(screws, 0.4f)).Shows(loose);
        unscrew.Click(loose).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.7f, clip => clip.Show(key).Show(wire).Vanish(back))
            .Hides(loose);
    }
}

/// <summary>Miss Quill, seven years old. She had a bell even then.</summary>
internal sealed class PictureView() : CloseUp(LibraryLight.Darkroom)
{
    private static readonly PictureView View = new();
    public static Painting Ground { get; } = View.Background("where-the-picture-hangs");
    public static Painting PictureOnItsNail { get; } = View.Part("picture-on-its-nail");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Darkroom(p);
            using (var pale = Paths.Box(new SKRect(370, 60, 890, 680)))
                p.SoftFill(pale, new SKColor(226, 200, 190).Fade(0.6f), 10);
            p.Ball(630, 90, 13, Material.Steel);
        });
        s.Apart("picture-on-its-nail", p => p.Put(LibraryThings.Picture, 630, 680, 600, Footing.Hanging));
    }
}
