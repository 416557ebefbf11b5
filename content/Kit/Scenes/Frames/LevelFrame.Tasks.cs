using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// The telephone with the player's task.
public sealed partial class LevelFrame
{
    private const float PhoneWidth = 340, PhoneHeight = 610, PhoneInset = 250;
    private const float NoteWidth = 540, NoteHeight = 84, NoteTop = 78;

    private void Tasks()
    {
        var tasks = Manager<TaskManager>();
        Hub.TaskManager = tasks;
        var phone = tasks.LevelPhone;
        phone.PhoneUpButton = Level.Child("counters")!.RoundButton(Signs.Phone).At(Side.BottomEnd, 182, 38, 100, 100).PressedBy(Key.T);

        phone.LevelPhoneCanvas = Canvas("phone", LevelLayer.Phone);
        phone.LevelPhoneCanvas.Add<FixedSides>();
        phone.LevelPhoneCanvas.Hide();
        var body = phone.LevelPhoneCanvas.Surface(Skins.Phone).At(Side.BottomEnd, PhoneInset, 40, PhoneWidth, PhoneHeight);
        body.TakesHits = true;
        phone.animator = Slide(phone.LevelPhoneCanvas, body.Object, new(0, -PhoneHeight - 40));
        Note(phone);

        phone.TaskPage = Page(body.Object, "task", "Level_Task");
        phone.taskImage = Window(phone.TaskPage);
        phone.taskText = phone.TaskPage.Write("", TextStyles.Body.Centred().Shrinking(0.8f)).At(Side.Top, 0, 268, 252, 120).Object.Add<LocalizeText>();

        phone.SpotDifferencePage = Page(body.Object, "differences", "Level_Differences");
        phone.SpotDiffImage = Window(phone.SpotDifferencePage);
        phone.OpenSpotDiffButton = phone.SpotDifferencePage.Button("Level_Look", plate: Plate.Main, size: 26).At(Side.Top, 0, 284, 220, 72);
        phone.SpotDiffDone = phone.SpotDifferencePage.Surface(Skins.Badge, Palette.Sage).At(Side.Top, 0, 288, 64, 64).Object;
        phone.SpotDiffDone.Symbol(Signs.Tick).Filling(13);
        phone.SpotDiffDone.Hide();
        phone.SpotDifferencePage.Hide();

        phone.TaskPageButton = body.Object.RoundButton(Signs.Checklist).At(Side.Bottom, -56, 90, 68, 68);
        phone.SpotDifferenceButton = body.Object.RoundButton(Signs.Lens).At(Side.Bottom, 56, 90, 68, 68);
        phone.PhoneDownButton = body.Object.RoundButton(Signs.Down).At(Side.Bottom, 0, 10, 56, 56).PressedBy(Key.T).GoingBack();
    }

    /// <summary>Slides out from behind the plate of time and progress: there it hides the least.</summary>
    private void Note(LevelPhone phone)
    {
        phone.NoteCanvas = Canvas("news", LevelLayer.News);
        phone.NoteCanvas.Add<FixedSides>();
        phone.NoteCanvas.Hide();
        var note = phone.NoteCanvas.Surface(Skins.NightPlate).At(Side.Top, BesideBar, NoteTop, NoteWidth, NoteHeight).Object;
        phone.NoteAnimator = Slide(phone.NoteCanvas, note, new(0, NoteHeight + NoteTop));
        phone.NoteImage = note.Put<Image>("picture").At(Side.Start, 22, 0, 84, 64);
        (phone.NoteImage.TakesHits, phone.NoteImage.KeepsProportions) = (false, true);
        phone.NoteText = note.Write("", TextStyles.Note.At(24).Centred().Shrinking(0.75f) with { WrapsFirst = true }, Palette.Paper100).At(Side.Start, 122, -4, NoteWidth - 146, 68).Object.Add<LocalizeText>();
        phone.tickGameObject = note.Surface(Skins.Badge, Palette.Sage).At(Side.Start, 74, -14, 40, 40).Object;
        phone.tickGameObject.Symbol(Signs.Tick).Filling(8);
        phone.tickGameObject.Hide();
    }

    private static Animator Slide(SceneObject canvas, SceneObject body, Vector2 away)
    {
        var place = body.Box!.Offset;
        var animator = canvas.Add<Animator>();
        animator.Clip(LevelPhone.Up, 0.5f).Move(body, place + away, until: 0).Move(body, place, ease: Ease.OutBack);
        animator.Clip(LevelPhone.Down, 0.4f).Move(body, place + away, ease: Ease.InQuad);
        return animator;
    }

    private static SceneObject Page(SceneObject body, string name, string title)
    {
        var page = body.AddChild(name);
        page.At(Side.Top, 0, 56, PhoneWidth - 40, PhoneHeight - 132);
        page.Write(title, TextStyles.Heading.At(28).Centred().Shrinking(0.6f), Palette.Brass100).At(Side.Top, 0, 18, 270, 40).Object.Name = "title";
        return page;
    }

    private static Image Window(SceneObject page)
    {
        var window = page.AddChild("window");
        window.At(Side.Top, 0, 72, 225, 175);
        var picture = window.Put<Image>("picture").Sized(225, 175);
        (picture.TakesHits, picture.KeepsProportions) = (false, true);
        window.Surface(Skins.Frame);
        return picture;
    }
}
