using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Toys.ChemistsShelf;

// A moving picture and a sentence for each new thing.
public partial class ChemistsShelfScene
{
    private const float StageScale = 0.64f, Falls = 0.18f;

    private int helps;

    private void Help()
    {
        helps = 0;
        // Over the way home, too: going back closes the panel first.
        var cover = Field.Parent!.Put<PushButton>("help").Filling();
        cover.Object.Add<FixedSides>();
        (shelf.HintCanvas, cover.IsMain) = (cover.Object, true);
        cover.GoingBack().Clicked.Calls(shelf.canplay, true);
        cover.Object.Add<Image>().Colour = Colour.Black.WithOpacity(0.35f);

        Panel(1.6f, (stage, clip) =>
        {
            Floor(stage, -1, 1);
            var (one, other) = (Put(stage, -1, 0, ShelfPaintings.Jars[0]), Put(stage, 1, 0, ShelfPaintings.Jars[0]));
            clip.Move(one, Cell(0, 0), 0.5f, 0.75f);
            Vanish(clip, 0.85f, one, other);
        });
        Panel(2.6f, (stage, clip) =>
        {
            Floor(stage, 0, 0);
            var biscuit = Put(stage, 0, 0, ShelfPaintings.Biscuit);
            var cracks = Put(stage, 0, 0, ShelfPaintings.Cracks);
            var jar = Put(stage, 0, 2, ShelfPaintings.Jars[1]);
            clip.Move(jar, Cell(0, 1), 0.4f, 0.4f + Falls, Ease.InQuad).Move(jar, Cell(0, 0), 1.6f, 1.6f + Falls, Ease.InQuad);
            clip.Fade(cracks, 0, 0, 0).Fade(cracks, 1, 0.7f, 1).Fade(cracks, 0, 1.5f, 1.6f).Fade(biscuit, 0, 1.5f, 1.6f);
        });
        Panel(2.2f, (stage, clip) =>
        {
            Floor(stage, 0, 0);
            Put(stage, 0, 0, ShelfPaintings.Plate);
            var jar = Put(stage, 0, 2, ShelfPaintings.Jars[2]);
            clip.Move(jar, Cell(0, 1), 0.4f, 0.4f + Falls, Ease.InQuad).Turn(jar, 8, 0.7f, 0.8f).Turn(jar, -8, 0.8f, 0.9f).Turn(jar, 0, 0.9f, 1);
            Vanish(clip, 1, jar);
            No(stage, clip, 0, 1, 1.1f);
        });
        Panel(1.5f, (stage, clip) =>
        {
            Floor(stage, -1, 1);
            var (left, right) = (Put(stage, -1, 0, ShelfPaintings.Tiles[1]), Put(stage, 1, 0, ShelfPaintings.Jars[3]));
            var powder = Put(stage, 0, 0, ShelfPaintings.Powder);
            var jar = Put(stage, 0, 2, ShelfPaintings.Jars[3]);
            clip.Move(jar, Cell(0, 1), 0.5f, 0.5f + Falls, Ease.InQuad);
            Vanish(clip, 0.72f, left, right, powder, jar);
        });
        Panel(2.2f, (stage, clip) =>
        {
            Floor(stage, -1, 1);
            var syrup = Put(stage, 1, 0, ShelfPaintings.Syrup);
            var powder = Put(stage, 0, 0, ShelfPaintings.Powder);
            var jar = Put(stage, 0, 2, ShelfPaintings.Jars[0]);
            clip.Move(jar, Cell(0, 1), 0.5f, 0.5f + Falls, Ease.InQuad);
            Vanish(clip, 0.72f, syrup, powder, jar);
            No(stage, clip, 1, 0, 0.9f);
        });
        Panel(2.4f, (stage, clip) =>
        {
            Floor(stage, -1, 1);
            Put(stage, -1, 0, ShelfPaintings.Tiles[0]);
            var jar = Put(stage, -1, 1, ShelfPaintings.Jars[2]);
            Put(stage, 0, 1, ShelfPaintings.Funnel);
            Put(stage, 1, 2, ShelfPaintings.Bend);
            clip.Move(jar, Cell(0, 1), 0.5f, 0.7f).Scale(jar, 0.2f, 0.5f, 0.7f).Move(jar, Cell(1, 2), 0.7f, 0.9f).Scale(jar, 1, 0.9f, 1.1f);
            clip.Move(jar, Cell(1, 0), 0.9f, 1.2f, Ease.InQuad);
        });
        Panel(2.4f, (stage, clip) =>
        {
            Floor(stage, 0, 0);
            var rat = Put(stage, 0, 0, ShelfPaintings.Hungry);
            var jar = Put(stage, 0, 2, ShelfPaintings.Jars[1]);
            clip.Move(jar, Cell(0, 1), 0.5f, 0.5f + Falls, Ease.InQuad).Scale(jar, 0, 0.5f + Falls, 0.85f);
            clip.Exchange(rat.Child("body")!, Use(ShelfPaintings.Hungry)).Exchange(rat.Child("body")!, Use(ShelfPaintings.Full), 1);
        });
        Panel(2.6f, (stage, clip) =>
        {
            Floor(stage, -1, 1);
            var scales = Put(stage, -1, 0, ShelfPaintings.Scales);
            Put(stage, 1, 2, ShelfPaintings.Magnet);
            var (crate, jar) = (Put(stage, -1, 2, ShelfPaintings.Crate), Put(stage, 1, 0, ShelfPaintings.Jars[0]));
            clip.Move(crate, Cell(-1, 1), 0.4f, 0.4f + Falls, Ease.InQuad);
            clip.Exchange(scales.Child("body")!, Use(ShelfPaintings.Scales)).Exchange(scales.Child("body")!, Use(ShelfPaintings.ScalesDown), 0.6f);
            clip.Turn(jar, 7, 0.8f, 0.9f).Turn(jar, -7, 0.9f, 1.05f).Turn(jar, 0, 1.05f, 1.15f).Move(jar, Cell(1, 1), 1.15f, 1.35f, Ease.InQuad);
        });
        Panel(2.6f, (stage, clip) =>
        {
            Floor(stage, -1, 1);
            Put(stage, -1, 0, ShelfPaintings.RayRight);
            var (light, shortLight) = (Beam(stage, 22, 0.9f), Beam(stage, 22, 0.9f));
            light.At(Side.Middle, 0.4f * Size, -Size, 1.9f * Size, 22);
            shortLight.At(Side.Middle, -0.4f * Size, -Size, 0.3f * Size, 22);
            var (crate, jar) = (Put(stage, 0, 2, ShelfPaintings.Crate), Put(stage, 1, 2, ShelfPaintings.Jars[3]));
            clip.Move(crate, Cell(0, 0), 0.5f, 0.5f + 1.5f * Falls, Ease.InQuad).Hide(light, 0.7f);
            clip.Move(jar, Cell(1, 0), 1.2f, 1.2f + 1.5f * Falls, Ease.InQuad);
        });
        Panel(2.6f, (stage, clip) =>
        {
            Floor(stage, -1, 1);
            var jar = Put(stage, 1, 0, ShelfPaintings.Jars[1]);
            Put(stage, 0, 0, ShelfPaintings.BarRight);
            clip.Move(jar, Cell(0, 0), 0.3f, 0.55f).Move(jar, Cell(-1, 0), 0.65f, 0.9f);
            clip.Move(jar, Cell(-1, 0) + new Vector2(0.2f * Size, 0), 1.4f, 1.5f).Move(jar, Cell(-1, 0), 1.5f, 1.7f);
            No(stage, clip, 0, 0, 1.5f);
        });
        cover.Object.Localized().Hide();
    }

    private static Vector2 Cell(int column, int row) => new(column * Size, (row - 1) * Size);

    private void Panel(float seconds, Action<SceneObject, AnimationClip> play)
    {
        var panel = shelf.HintCanvas!.Surface(Skins.PaperPanel).At(Side.Middle, 0, 0, 600, 600).Object;
        panel.Name = $"help {helps}";
        var window = panel.Put<Image>("window").At(Side.Top, 0, 44, 3.3f * Size * StageScale, 3.3f * Size * StageScale);
        (window.Picture, window.IsCropped, window.TakesHits) = (Use(Ground), true, false);
        window.Object.Add<ClipArea>();
        var stage = window.Object.AddChild("stage").Sized(0, 0);
        stage.LocalScale = new(StageScale);
        var mover = stage.Add<Animator>();
        mover.Entry = "play";
        play(stage, mover.Clip("play", seconds).Looping());
        panel.Surface(Skins.Frame).At(Side.Top, 0, 34, 3.3f * Size * StageScale + 20, 3.3f * Size * StageScale + 20);
        panel.Write($"Mini_12_Help_{helps++}", TextStyles.Body.At(34).Centred().Shrinking(0.6f) with { Weight = 600, WrapsFirst = true }, Palette.Ink)
            .At(Side.Bottom, 0, 44, 500, 140);
        shelf.HowToPlayObjects.Add(panel);
    }

    private void Floor(SceneObject stage, int from, int to)
    {
        for (var column = from; column <= to; column++)
        {
            var tile = Put(stage, column, -1, ShelfPaintings.Tiles[(column + 4) % 3]);
            Standing(tile, ShelfPaintings.Ledge, "ledge");
        }
    }

    private SceneObject Put(SceneObject stage, int column, int row, Painting painting)
    {
        var item = stage.AddChild(painting.Name).Sized(Size, Size);
        item.AddBox().Offset = Cell(column, row);
        item.Add<Group>();
        Standing(item, painting);
        return item;
    }

    private static void Vanish(AnimationClip clip, float at, params SceneObject[] things)
    {
        foreach (var thing in things)
            clip.Scale(thing, 1.25f, at, at + 0.2f).Fade(thing, 0, at, at + 0.2f);
    }

    private static void No(SceneObject stage, AnimationClip clip, int column, int row, float at)
    {
        var cross = stage.Symbol(Signs.Close, Palette.Claret, shade: 0.6f).Sized(130, 130);
        cross.Object.AddBox().Offset = Cell(column, row);
        clip.Fade(cross.Object, 0, 0, 0).Fade(cross.Object, 1, at, at + 0.15f);
    }
}
