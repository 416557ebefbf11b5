/*
 * Builds the scene tree that surrounds a toy: camera, page, backdrop, lining, board, field, medal,
 * lamps, side buttons and the strips on the lower edge. Build runs once, hands the parts that the
 * running game needs to Frame and the rest to the properties here. ToyScene then instances this
 * design, fills in pictures and texts, widens the board if the toy asks for it, and shows the
 * parts that its toy uses. Those optional parts therefore start hidden. SetWidth reads
 * Frame.Lamps, so it can only be called once the lamps exist.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;

namespace BrindleCove.Content.Toys.Kit;

/// <summary>The walnut board with a rail on either side, which all toys share.</summary>
public sealed class ToyFrameTemplate : SceneDesign
{
    /// <summary>From the edges of the window. The shell shows the wallet in the lower corner at the start.</summary>
    public const float Edge = 48;

    /// <summary>
    /// The step less the size is the gap between two help buttons: 140 - 84 = 56.
    /// </summary>
    private const float ButtonSize = 84, ButtonStep = 140;

    /// <summary>The shell looks for the camera of the game by it.</summary>
    private const string CameraTag = "EarnCoinCameraTag";

    public override string Name => "Toys/Frame";

    /// <summary>
    /// Null until Build has run, like the other parts below; ToyScene reads them only after it has
    /// instanced the template.
    /// </summary>
    public ToyFrame Frame { get; private set; } = null!;

    /// <summary>
    /// Has no picture from here: ToyScene blurs the place of the toy and sets it, as it does for
    /// Ground.
    /// </summary>
    public Image Backdrop { get; private set; } = null!;

    /// <summary>What the board is lined with; the wood throws its shadow on it.</summary>
    public Image Ground { get; private set; } = null!;

    public Image Board { get; private set; } = null!;

    /// <summary>Everything that the player plays with lies on it.</summary>
    public SceneObject Field { get; private set; } = null!;

    /// <summary>Hidden unless the toy counts something.</summary>
    public SceneObject CounterPlate { get; private set; } = null!;

    /// <summary>Says what the toy is about.</summary>
    public Label AimText { get; private set; } = null!;

    /// <summary>
    /// Loaded for narrow toys too, so that ToyScene can hand it to SetWidth without knowing how
    /// boards are painted.
    /// </summary>
    public Picture WideBoard { get; private set; } = null!;

    /// <summary>
    /// Frame has to come first, since the helpers store their parts in it.
    /// </summary>
    protected override void Build()
    {
        var toy = Root("toy");
        Frame = toy.Add<ToyFrame>();
        var camera = toy.AddChild("camera").Add<Camera>();
        (camera.Order, camera.Object.Tag) = ((int)Over.Page, CameraTag);
        var page = toy.AddChild("page");
        page.AddBox();
        page.Add<Canvas>().Camera = camera;

        Backdrop = page.Put<Image>("place").Filling();
        Backdrop.IsCropped = true;
        Ground = page.Put<Image>("ground");
        Board = page.Put<Image>("board");
        // The picture spans the whole opening and the margin around the wood, so it must let the
        // pointer through.
        Board.TakesHits = false;
        WideBoard = Use(ToyPaintings.WideBoard);
        Field = page.AddChild("field");
        Field.Add<FixedSides>();
        Medal(page);
        // Must come before SetWidth, which places this row.
        Lamps(page.AddChild("lamps"));
        Rails(page);
        Aim(page);
        Solution(page);
        // Each board starts narrow; ToyScene calls SetWidth a second time for a wide one.
        SetWidth(ToyPaintings.Narrow, Use(ToyPaintings.Board));
        // Comes after the texts are set. ToyScene changes AimText later and so has to localize
        // Frame.Aim again.
        toy.Localized();
    }

    /// <summary>Makes the board as wide as a picture of it.</summary>
    public void SetWidth(int width, Picture board)
    {
        // The width is that of the wood alone, while the picture also has a margin for the shadow,
        // so Board takes its size from the picture. For 1180 the field becomes 1180 - 2 × 50 =
        // 1080 wide and 880 high.
        Board.Picture = board;
        Board.Sized(board.Width, board.Height);
        var (across, down) = (width - 2 * ToyPaintings.Wood, ToyPaintings.Height - 2 * ToyPaintings.Wood);
        Field.Sized(across, down);
        // Four units larger than the field, so that the lining reaches 2 units under the wood on
        // each side and no gap shows.
        Ground.Sized(across + 4, down + 4);
        // Keeps the lamps 240 from the right end of the wood, whatever its width: x is 350 on a
        // narrow board and 500 on a wide one. The height, 490 - 24 = 466, is that of the medal.
        Frame.Lamps!.Object.At(Side.Middle, width / 2 - 240, ToyPaintings.Height / 2 - 24, 180, ToyPaintings.LampSize);
    }

    private void Medal(SceneObject page)
    {
        var medal = page.Put<Image>("medal").At(Side.Middle, 0, ToyPaintings.Height / 2 - 24, ToyPaintings.MedalSize, ToyPaintings.MedalSize);
        (medal.Picture, medal.IsRound) = (Use(ToyPaintings.Medal), true);
        // A picture apart from the enamel, because MedalSwallow is given the bird alone as its
        // body. Hits pass through it to the medal.
        var swallow = medal.Object.Put<Image>("swallow").Filling();
        (swallow.Picture, swallow.TakesHits) = (Use(ToyPaintings.Swallow), false);
        var bird = medal.Object.Add<MedalSwallow>();
        (bird.Body, bird.Chime) = (swallow.Object, Use(ToySounds.Chime));
    }

    private void Lamps(SceneObject row)
    {
        Frame.Lamps = row.Add<PayLamps>();
        row.AddBox();
        for (var i = 0; i < 3; i++)
        {
            // Centres lie at -52, 0 and 52, so the lamps enter Lights from left to right.
            var lamp = row.Put<Image>("lamp").At(Side.Middle, (i - 1) * 52, 0, ToyPaintings.LampSize, ToyPaintings.LampSize);
            lamp.Picture = Use(ToyPaintings.DarkLamp);
            // Lies exactly over the dark glass and starts at opacity 0, so a lamp is lit by
            // raising the opacity alone.
            var light = lamp.Object.Put<Image>("light").Filling();
            (light.Picture, light.Opacity, light.TakesHits) = (Use(ToyPaintings.Light), 0, false);
            Frame.Lamps.Lights.Add(light);
        }
        row.Tells("Mini_Lamps");
        row.Hide();
    }

    private void Rails(SceneObject page)
    {
        // Stands where row 0 of Left would be, which is why the buttons below it count from 1.
        Frame.HomeButton = page.RoundButton(Signs.House).At(Side.TopStart, Edge, Edge, ButtonSize, ButtonSize).GoingBack();
        Switch<ButtonSoundToggle>(1, Signs.Speaker, "Settings_Sounds");
        Switch<ButtonMusicToggle>(2, Signs.Music, "Settings_Music");
        Pause(page, Left(3, Signs.Pause, "Game_Pause").PressedBy(Key.P));

        // ToyScene.HasNoEnd reaches this plate and the counter's as the parent of the text, so
        // both texts must stay direct children of their plates.
        Frame.LevelText = Plate(0).Write("", TextStyles.Label.Centred().Shrinking(0.6f)).Filling(10);
        CounterPlate = Plate(1);
        var count = CounterPlate.Write("0", TextStyles.Figure.At(30).AtEnd()).At(Side.End, 22, 0, 74, 40);
        (Frame.Counter = count.Object.Add<Counter>()).Text = count;
        CounterPlate.Hide();
        // Whatever a toy has of these stands together, from below.
        var help = page.Column(ButtonStep - ButtonSize, align: Align.End, across: Align.Center).At(Side.BottomEnd, Edge, 110, 160, 4 * ButtonStep);
        // The calls to Help decide the order within the column.
        Frame.SkipButton = Help(Signs.Skip, "Mini_Skip", Key.N);
        Frame.SolutionButton = Help(Signs.Lens, "Mini_Solution", Key.S);
        Tells(Frame.SolutionButton, "Mini_Help_Solution");
        Frame.SolutionPrice = Frame.SolutionButton.Badge(0, Palette.Night600).At(Side.TopEnd, -30, -8, 38, 38);
        Frame.SolutionPrice.Object.Thing(Things.Coin).At(Side.Start, -28, 0, 42, 42);
        Frame.HintButton = Help(Signs.Lantern, "Mini_Hint", Key.H);
        Frame.HintCount = Frame.HintButton.Badge(0);
        Tells(Frame.HintButton, "Mini_Lantern");
        Frame.UndoButton = Help(Signs.Back, "Mini_Undo", Key.U);
        Tells(Frame.UndoButton, "Mini_Undo_Free");
        Frame.AgainButton = Help(Signs.Again, "Mini_Again", Key.R);

        // Row 0 begins 48 from the top and row 1 at 128, which leaves 16 between plates 64 high.
        SceneObject Plate(int row) => page.Surface(Skins.NightPlate).At(Side.TopEnd, Edge, Edge + row * 80, 160, 64).Object;

        // Rows are 108 apart, 84 for the button and 24 for the gap: row 3 begins at 48 + 324 =
        // 372.
        PushButton Left(int row, string sign, string text)
        {
            var button = page.RoundButton(sign).At(Side.TopStart, Edge, Edge + 108 * row, ButtonSize, ButtonSize);
            Tells(button, text);
            return button;
        }

        void Switch<T>(int row, string sign, string text) where T : TButton, new()
        {
            var button = Left(row, sign, text);
            var sound = button.Object.Add<T>();
            (sound.Button, sound.Sign) = (button, button.Object.GetBelow<Sign>());
            sound.Cross = button.Object.Require<Feel>().Face!.Symbol(Signs.Close, Palette.Brass100, shade: 0.8f).At(Side.BottomEnd, 14, 14, 30, 30).Object;
        }

        static void Tells(PushButton button, string text) => button.Object.Tells(text).Require<Tip>().IsBeside = true;

        // Hidden until ToyScene shows it for a toy that wants it; the skip button is left to the
        // rules even then.
        PushButton Help(string sign, string label, Key key)
        {
            var button = help.RoundButton(sign, label).Sized(ButtonSize, ButtonSize).PressedBy(key);
            button.Object.Hide();
            return button;
        }
    }

    /// <summary>On the lower edge of the wood, until the moves of a solution stand there.</summary>
    private void Aim(SceneObject page)
    {
        // The middle lies at 12 - 490 = -478, so a strip 64 high ends at -510, 20 below the wood.
        // The solution strip, 72 high around -474, ends at the same height and can take its place.
        Frame.Aim = page.Row(padding: new(36, 0, 36, 0)).At(Side.Middle, 0, 12 - ToyPaintings.Height / 2, 400, 64);
        Frame.Aim.Require<Stack>().FitsLength = true;
        Frame.Aim.Add<Skin>().Kind = Skins.NightPlate;
        AimText = Frame.Aim.Write("", TextStyles.Body.At(27)).Sized(300, 64).Fitting();
        Frame.Aim.Hide();
    }

    /// <summary>On the lower edge of the wood.</summary>
    private void Solution(SceneObject page)
    {
        Frame.Solution = page.Surface(Skins.NightPlate).At(Side.Middle, 0, 16 - ToyPaintings.Height / 2, 400, 72).Object.Add<SolutionStrip>();
        Frame.Solution.Object.Add<FixedSides>();
        Frame.Solution.Object.Hide();
    }

    /// <summary>The board lies out of focus meanwhile: nobody thinks for nothing.</summary>
    private void Pause(SceneObject page, PushButton button)
    {
        // The dialog sits on an object of its own and is handed the button, the panel and the
        // replay button, so it doesn't depend on where they lie in the tree.
        var pause = Frame.Pause = page.AddChild("pause").Add<PauseDialog>();
        var panel = page.PopUp(620, 400, "Game_Pause");
        var rows = panel.Field!.Column(24, new(110, 72, 110, 40));
        panel.CloseButton = rows.Button("Speech_Close", plate: Plate.Main).Sized(400, 100).GoingBack();
        (pause.PauseButton, pause.Panel, pause.ReplayButton) = (button, panel, rows.Button("Mini_Again", Signs.Again).Sized(400, 100));
        // Only toys that call ToyScene.Pause show it.
        button.Object.Hide();
    }
}
