/*
 * Builds the spot where the picture hangs and what can be done with the picture once it is taken.
 * AtPicture first makes it collectable from the wall, then opens its back in PicturePanel: the
 * screwdriver frees the back, and a click removes it to reveal the key and the wire. PictureView
 * paints the wall with its unfaded patch, which stays when the picture goes.
 */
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
        // As large as the frame in PicturePanel (990 - 270 = 720, 800 - 60 = 740). It is hidden
        // again after its click, so that it does not lie over the key and the wire.
        var loose = frame.Area("loose back", 270, 60, 720, 740).Hidden();
        unscrew.Drop(Screwdriver, PicturePanel.BackOfThePicture).Says(Line(26)).Sounds(HouseSounds.GearTurns)
            .Plays(1, clip => clip.Turn(screws, 4, until: 0.3f).Vanish(screws, 0.4f)).Shows(loose);
        unscrew.Click(loose).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.7f, clip => clip.Show(key).Show(wire).Vanish(back))
            .Hides(loose);
    }
}

/// <summary>Miss Quill, seven years old. She had a bell even then. Behind her the wallpaper is as it was.</summary>
internal sealed class PictureView() : CloseUp(LibraryLight.Darkroom)
{
    private static readonly PictureView View = new();
    public static Painting Ground { get; } = View.Background("where-the-picture-hangs");
    public static Painting PictureOnItsNail { get; } = View.Part("picture-on-its-nail");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, Material.Wallpaper.Of(new(150, 118, 112)), 116);
            p.SoftFill(Paths.Box(Whole), new SKColor(60, 24, 30).Fade(0.34f), 1);
            var kept = new SKRect(388, 84, 872, 664);
            using (p.Inside(Paths.Box(kept, 3)))
            {
                // The same paper at the same 116 over the whole wall, clipped to the patch, so
                // that the pattern runs on across its edge.
                p.Papered(Whole, Material.Wallpaper.Of(new(214, 180, 166)), 116);
                p.Hollow(kept, 16, 0.3f);
            }
            // Smudges along the patch's edge: a size of 26 gives an oval 208 wide that reaches
            // 10.4 above its point and 13 below.
            foreach (var (x, y, size) in new[] { (388f, 664f, 26f), (872, 664, 20), (630, 668, 34), (872, 84, 14) })
                p.SoftFill(Paths.Oval(new SKRect(x - size * 4, y - size * 0.4f, x + size * 4, y + size * 0.5f)), new SKColor(70, 46, 46).Fade(0.6f), 7);
            // A corner has come loose, and shows what was there before her.
            using (var bare = Paths.Parse("M1260 560L1130 640L1090 760L1020 860L1260 860Z"))
            {
                p.Shape(bare, Material.Plaster.Of(new(170, 140, 130)));
                p.Hollow(bare, 20, 0.7f);
            }
            // The curled strip shares three points with the bare patch, (1130, 640), (1090, 760)
            // and (1020, 860), so it hangs from the tear.
            p.Form("M1130 640L1090 760L1020 860C1000 800 960 770 930 766C980 700 1060 640 1130 640Z", new(new(220, 204, 190), Grain.Paper), 5, 16);
            p.Ball(632, 106, 15, Material.Steel);
        });
        s.Apart("picture-on-its-nail", p => p.Put(LibraryThings.Picture, 630, 690, 600, Footing.Hanging));
    }
}
