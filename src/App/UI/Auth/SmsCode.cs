using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A phone number, and the code that is sent to it. A new one can be asked for after a minute.</summary>
public sealed class SmsCode : Component
{
    Node sendSMS_Button = null!;
    string sentTo = "";
    double countTime;
    bool bSentSMS;

    public readonly InputField phone_InputField = new() { DigitsOnly = true, Limit = 15 }, sms_InputField = new() { Limit = 8 };
    public float smsWaitTime = 60;

    /// <summary>Asks the service to send a code to this number, and tells whether it did.</summary>
    public required Action<string, Action<bool>> Send;

    /// <summary>What must be so before a code is sent.</summary>
    public Func<bool> MaySend = () => true;

    public string Phone => phone_InputField.Text;
    public string Code => sms_InputField.Text.Trim();

    public static Node Build(SmsCode sms, float y)
    {
        sms.sendSMS_Button = TextButton("sendSMS_Button", MESSAGES.GetSMS, 208, -69, 264, 104, Color.Blue, sms.OnSendSMS);
        return Group("sms", 0, y, 680, 242, sms,
            Ui.Field(sms.phone_InputField, "phone_InputField", "请输入手机号", 0, 69, 680),
            Ui.Field(sms.sms_InputField, "sms_InputField", "验证码", -144, -69, 392),
            sms.sendSMS_Button);
    }

    public void Clear()
    {
        phone_InputField.Text = sms_InputField.Text = sentTo = "";
        ResetSMS();
    }

    public void ResetSMS()
    {
        bSentSMS = false;
        Say(MESSAGES.GetSMS, Color.Blue);
    }

    void OnSendSMS()
    {
        if (!MaySend()) return;
        if (Phone == "")
        {
            UIManager.Instance.ShowToast(MESSAGES.InputPhone);
            World.Focus = phone_InputField;
            return;
        }
        if (bSentSMS) return;
        (sentTo, countTime, bSentSMS) = (Phone, World.Time, true);
        World.Focus = sms_InputField;
        // Nobody waits a minute for a message that was never sent.
        var mine = countTime;
        Send(Phone, sent =>
        {
            if (!sent && !Destroyed && mine == countTime) ResetSMS();
        });
    }

    /// <summary>A code proves only the number to which it was sent.</summary>
    public bool IsForThisPhone()
    {
        if (sentTo == "" || sentTo == Phone) return true;
        UIManager.Instance.ShowToast("手机号改过了，请重新获取验证码");
        sms_InputField.Text = "";
        ResetSMS();
        return false;
    }

    protected override void OnFrame()
    {
        if (!bSentSMS) return;
        var left = smsWaitTime - (World.Time - countTime);
        if (left > 0) Say($"重新获取({(int)left})", Color.SoftInk);
        else ResetSMS();
    }

    void Say(string label, Color color)
    {
        sendSMS_Button.Below<Label>()!.Text = label;
        sendSMS_Button.Get<Shape>()!.Color = color;
    }
}
