/*
 * Adds a sequence of animated steps to the subscription offer. Initialize triggers the first step,
 * and each of the three screen buttons triggers the one after its own. Store products, prices and
 * closing stay with the base class.
 */
using Brakkel.Engine;
using R3;

namespace Modules.Tarnlet.Subscriptions;

/// <summary>A subscription offer in four steps.</summary>
public class Subscription4Screen : Subscription
{
    /// <summary>
    /// These names must match the triggers of the animator, which is the only place where the
    /// current step is kept.
    /// </summary>
    const string Step1AnimationTrigger = "Step1", Step2AnimationTrigger = "Step2", Step3AnimationTrigger = "Step3", Step4AnimationTrigger = "Step4";

    [Bound] Button screen1Button = null!, screen2Button = null!, screen3Button = null!;

    public override void Initialize(ISubscriptionSettings settings)
    {
        base.Initialize(settings);
        Animator.SetTrigger(Step1AnimationTrigger);
    }

    protected override void WhenEnabled()
    {
        // The base call must stay: it attaches the offer and close buttons and looks up the
        // products.
        base.WhenEnabled();
        screen1Button.Connect(Screen1Button_OnClick);
        screen2Button.Connect(Screen2Button_OnClick);
        screen3Button.Connect(Screen3Button_OnClick);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        screen1Button.Disconnect(Screen1Button_OnClick);
        screen2Button.Disconnect(Screen2Button_OnClick);
        screen3Button.Disconnect(Screen3Button_OnClick);
    }

    protected virtual void SubscriptionShown() { }

    /// <summary>
    /// Each handler names a fixed target instead of counting, so button 1 leads to step 2 whatever
    /// is showing.
    /// </summary>
    protected virtual void Screen1Button_OnClick(Unit click) => Animator.SetTrigger(Step2AnimationTrigger);
    protected virtual void Screen2Button_OnClick(Unit click) => Animator.SetTrigger(Step3AnimationTrigger);
    protected virtual void Screen3Button_OnClick(Unit click) => Animator.SetTrigger(Step4AnimationTrigger);
}
