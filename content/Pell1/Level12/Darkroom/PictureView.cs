using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Miss Quill, seven years old. She had a bell even then.</summary>
internal sealed class PictureView() : CloseUp(LibraryLight.Darkroom)
{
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
