using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Shell;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using Orvel_Kestrin;
using Pell_Common;
using SkiaSharp;
using UTF;

namespace BrindleCove.Content.Toys.Kit;

/// <summary>
/// A toy of the cupboard. Frame, rails, place, music and the way to the shell come by themselves; <see cref="Arrange"/> lays out the
/// board.
/// </summary>
public abstract class ToyScene : SceneDesign
{
    private ToyFrameTemplate template = null!;

    public override string Name => UtilityClass.GetTheAddressableKeyForMiniGame(State);

    public override IReadOnlyList<string> Companions => [EarnedCoinsPuzzleManager.Template];

    public sealed override bool HasCommonThings => true;

    /// <summary>The number by which the shell knows the toy.</summary>
    protected abstract int State { get; }

    /// <summary>Names the save of the toy, and what the shell tells about it.</summary>
    protected abstract string SaveName { get; }

    /// <summary>Where the toy stands; it is seen out of focus behind the board.</summary>
    protected abstract Painting Place { get; }

    /// <summary>What the board is lined with; see <see cref="Lining"/>.</summary>
    protected abstract Painting Ground { get; }

    /// <summary>Plays the tune of all toys.</summary>
    protected abstract Piece Tune { get; }

    protected virtual bool IsWide => false;

    /// <summary>Key of what the first level says below the board: the toy's own line, where that tells how one wins.</summary>
    protected virtual string Aim => $"Mini_{State}_Line";

    protected ToyFrame Frame => template.Frame;

    /// <summary>Leads to the shell: bind its events here.</summary>
    protected EarnedCoinsPuzzleManager Bridge { get; private set; } = null!;

    /// <summary>The inside of the board, 1080 × 880 or 1380 × 880.</summary>
    protected SceneObject Field => template.Field;

    protected sealed override void Build()
    {
        Instance(new ShellTemplate());
        template = new();
        Instance(template);
        if (IsWide)
            template.SetWidth(ToyPaintings.Wide, template.WideBoard);
        Frame.State = State;
        template.AimText.Text = Aim;
        Frame.Aim!.Localized();
        template.Backdrop.Picture = Use(ToyPaintings.Backdrop(Place));
        template.Ground.Picture = Use(Ground);
        var music = template.Frame.Object.Add<PageMusic>();
        music.Music = Use(Tune);
        Bridge = Frame.Bridge = Root("bridge").Add<EarnedCoinsPuzzleManager>();
        Bridge.CurrentPuzzleName = SaveName;
        Bridge.minigameName = EarnCoinGame.All.First(toy => toy.State == State).Records ?? default;
        Arrange();
    }

    protected abstract void Arrange();

    /// <summary>A button that begins the level anew; R presses it, too.</summary>
    protected PushButton Again() => Shown(Frame.AgainButton!);

    /// <summary>A button that covers the board; P presses it, too.</summary>
    protected PauseDialog Pause()
    {
        Frame.Pause!.PauseButton!.Object.Show();
        return Frame.Pause;
    }

    /// <summary>A button that takes the last move back; U presses it, too.</summary>
    protected PushButton Undo() => Shown(Frame.UndoButton!);

    /// <summary>A button that helps; H presses it, too.</summary>
    protected PushButton Hint() => Shown(Frame.HintButton!);

    /// <summary>A button that sells the solution of the level; S presses it, too.</summary>
    protected PushButton Solution() => Shown(Frame.SolutionButton!);

    /// <summary>A button that leaves a level out; N presses it, too. Hidden at first: the rules show it to those who need it.</summary>
    protected PushButton Skip() => Frame.SkipButton!;

    /// <summary>Three lamps that show what the level pays as it stands.</summary>
    /// <param name="text">Key of what they say about themselves, if they count something else.</param>
    protected PayLamps Lamps(string text = "Mini_Lamps")
    {
        Frame.Lamps!.Object.Show();
        Frame.Lamps.Object.Require<Tip>().Text = text;
        return Frame.Lamps;
    }

    /// <summary>A number below the level.</summary>
    /// <param name="sign">One of <see cref="Signs"/>, for what is counted.</param>
    protected Counter Counts(string sign)
    {
        template.CounterPlate.Symbol(sign, Palette.Brass100, Palette.Brass300).At(Side.Start, 20, 0, 40, 40);
        template.CounterPlate.Show();
        return Frame.Counter!;
    }

    /// <summary>For toys without levels: the stars of this game stand where others show the level.</summary>
    protected void HasNoEnd()
    {
        Counts(Signs.Star).Object.Parent!.At(Side.TopEnd, ToyFrameTemplate.Edge, ToyFrameTemplate.Edge, 160, 64);
        Frame.LevelText!.Object.Parent!.Hide();
    }

    /// <summary>A picture about a place of the field, counted from its middle with y up. It lets the pointer through.</summary>
    protected Image Put(string name, Painting painting, float x, float y, SceneObject? on = null)
    {
        var image = (on ?? Field).Put<Image>(name).At(Side.Middle, x, y, painting.Width, painting.Height);
        (image.Picture, image.TakesHits) = (Use(painting), false);
        return image;
    }

    /// <summary>A painting that covers the inside of the board.</summary>
    protected static Painting Lining(string name, Action<Painter, SKRect> draw, bool isWide = false)
    {
        var (width, height) = ((isWide ? ToyPaintings.Wide : ToyPaintings.Narrow) - 2 * ToyPaintings.Wood, ToyPaintings.Height - 2 * ToyPaintings.Wood);
        return Cutout.Of(name, width, height, p => draw(p, SKRect.Create(width, height)), brightness: 0.9f);
    }

    /// <summary>For states: plays on to a level, counted from 1, as if the player had won all before it.</summary>
    protected static void GoTo(Scene scene, int level)
    {
        for (var i = 1; i < level; i++)
            scene.Host.Scenes.Find<EarnedCoinsPuzzleManager>(scene)!.PuzzleContinue();
        for (var i = 0; i < 10; i++)
            scene.Host.Step(0.1);
    }

    private static PushButton Shown(PushButton button)
    {
        button.Object.Show();
        return button;
    }
}
