using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The question about adverts, over whatever is open.</summary>
public sealed class ConsentTemplate : SceneDesign
{
    public override string Name => ConsentForm.Template;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["open"] = scene => scene.Host.Scenes.Find<ConsentForm>(scene)!.Panel!.Whole!.Show(),
    };

    protected override void Build()
    {
        var root = Root("consent").LyingOver(Over.Question);
        var form = root.Add<ConsentForm>();
        form.Panel = root.PopUp(964, 520, "Consent");
        var rows = form.Panel.Field!.Column(24, new(56, 64, 56, 48));
        rows.Write("Consent_Text", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }).Sharing();
        var answers = rows.Row(24).Sized(600, 88);
        form.NoButton = answers.Button("Consent_No").Sized(300, 88).Sharing();
        form.Panel.FirstFocus = form.NoButton;
        form.YesButton = answers.Button("Consent_Yes").Sized(300, 88).Sharing();
        root.Localized();
    }
}
