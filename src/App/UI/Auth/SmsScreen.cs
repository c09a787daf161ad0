using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A screen with a phone number, and the code that is sent to it. A new one can be asked for after a minute.</summary>
public abstract class SmsScreen : PhoneScreen
{
    Node sendSMS_Button = null!;
    string sentTo = "";
    double countTime;
    bool bSentSMS;

    public readonly InputField sms_InputField = new() { Limit = 8 };

    /// <summary>The button and the shadow of its words, while it waits for a tap and while the seconds run.</summary>
    public Color sendSMSBG = Color.Blue, sentSMSBG = Color.SoftInk, sendSMSColor = Color.Blue.Darker(), sentSMSColor = Color.SoftInk.Darker();

    public float smsWaitTime = 60;

    /// <summary>Has a message sent to this number.</summary>
    protected abstract void SendSMS(string phone);

    protected Node SmsFields(float y) => Group("sms", 0, y, 680, 242,
        Ui.Field(phone_InputField, "phone_InputField", "请输入手机号", 0, 69, 680),
        Ui.Field(sms_InputField, "sms_InputField", "验证码", -144, -69, 392),
        sendSMS_Button = TextButton("sendSMS_Button", MESSAGES.GetSMS, 208, -69, 264, 104, sendSMSBG, OnSendSMS));

    protected override void OnShown()
    {
        base.OnShown();
        sms_InputField.Text = sentTo = "";
        ResetSMS();
    }

    protected virtual void OnSendSMS()
    {
        if (bSentSMS || !HasPhone()) return;
        (sentTo, countTime, bSentSMS) = (phone_InputField.Text, World.Time, true);
        ChangeSMSButton();
        ShowSMSTime(smsWaitTime);
        World.Focus = sms_InputField;
        SendSMS(sentTo);
    }

    public void ResetSMS()
    {
        bSentSMS = false;
        ChangeSMSButton();
    }

    /// <summary>A code proves only the number to which it was sent.</summary>
    protected bool IsForThisPhone()
    {
        if (!HasPhone()) return false;
        if (sentTo == "" || sentTo == phone_InputField.Text) return true;
        UIManager.Instance.ShowToast("手机号改过了，请重新获取验证码");
        sms_InputField.Text = "";
        ResetSMS();
        return false;
    }

    protected override void OnFrame()
    {
        if (!bSentSMS) return;
        var left = smsWaitTime - (float)(World.Time - countTime);
        // Whoever mistyped the number need not wait.
        if (left > 0 && phone_InputField.Text == sentTo) ShowSMSTime(left);
        else ResetSMS();
    }

    void ShowSMSTime(float seconds) => sendSMS_Button["text"].Get<Label>()!.Text = $"重新获取({(int)seconds})";

    void ChangeSMSButton()
    {
        var label = sendSMS_Button["text"].Get<Label>()!;
        sendSMS_Button.Get<Shape>()!.Color = bSentSMS ? sentSMSBG : sendSMSBG;
        label.ShadowColor = bSentSMS ? sentSMSColor : sendSMSColor;
        if (!bSentSMS) label.Text = MESSAGES.GetSMS;
    }
}
