using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell;

/// <summary>The first picture of the game: night falls back, the title comes up. New players accept the terms and pick a language.</summary>
public sealed class IntroScene : SceneDesign
{
    public override string Name => UtilityData.KestrinAnimationPage;

    public override IReadOnlyList<string> Companions => [UtilityData.newMainMenuSceneName, LanguagePage.Scene, PrivacyPolicy.Scene, TermsOfUse.Scene];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["terms"] = scene =>
        {
            var manager = scene.Host.Scenes.Find<AnimationManager>(scene)!;
            manager.Object.Require<Animator>().JumpToEnd("title");
            manager.PrivacyPolicyPanel!.Whole!.Show();
        },
    };

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        Instance(new ShellTemplate());
        Instance(new HarbourTemplate());
        var pages = Page("pages");
        pages.Add<KestrinAnimation>();

        var manager = pages.Add<AnimationManager>();
        Title(pages, manager);
        Terms(pages, manager);
    }

    private static void Title(SceneObject pages, AnimationManager manager)
    {
        var night = pages.Put<Image>("night").Filling();
        (night.Colour, night.TakesHits) = (Palette.Night900, false);
        var title = pages.GameTitle();
        manager.VersionText = title.Write("", TextStyles.Note, Palette.Moon).At(Side.TopStart, 490, 232, 120, 32);
        title.Add<Group>();
        var animation = pages.Add<Animator>();
        animation.Entry = "title";
        animation.Clip("title", 2.6f)
            .Fade(title, 0, until: 0).Fade(night.Object, 0, from: 0.2f, until: 1.6f, ease: Ease.InOutSine)
            .Fade(title, 1, from: 1, until: 2.2f, ease: Ease.InOutSine)
            .At(2.6f, manager.CheckForLanguageOrMain);
    }

    private static void Terms(SceneObject pages, AnimationManager manager)
    {
        var panel = pages.PopUp(1060, 560, "Welcome", isPaper: true);
        panel.Whole!.Name = "terms";
        manager.PrivacyPolicyPanel = panel;
        var rows = panel.Field!.Column(24, new(64, 72, 64, 48));
        rows.Write("Welcome_Text", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }, Palette.Ink).Sharing();
        var texts = rows.Row(24).Sized(800, 68);
        manager.TermsAndConditionBtn = texts.Button("Terms_Title", size: 25).Sized(300, 68).Sharing();
        manager.PolicyBtn = texts.Button("Privacy_Title", size: 25).Sized(300, 68).Sharing();
        manager.AcceptBtn = rows.Button("Welcome_Accept", plate: Plate.Main, size: 34).Sized(800, 96);
        panel.FirstFocus = manager.AcceptBtn;
        panel.Whole!.Localized();
    }
}
