using Kestova.App;

namespace Kestova.Tests.App;

/// <summary>A machine whose dialogs answer as the test says.</summary>
sealed class FamilyDesk : Desk
{
    /// <summary>The file that the person picks; none gives up.</summary>
    public string? Picture;

    /// <summary>Does the person name a place to save to, and does the clipboard work?</summary>
    public bool Agrees = true;

    /// <summary>The question where to save stays open until this is called.</summary>
    public Action? Answer;

    public bool Waits, HasQuit;
    public byte[]? Saved, Copied, Installed;
    public List<string> Notes { get; } = [];

    public override void PickPicture(Action<string> picked)
    {
        if (Picture is not null) picked(Picture);
    }

    public override void SaveFile(string name, byte[] bytes, Action<bool> done)
    {
        Answer = () =>
        {
            if (Agrees) Saved = bytes;
            done(Agrees);
        };
        if (!Waits) Answer();
    }

    public override bool CopyPicture(byte[] png)
    {
        if (Agrees) Copied = png;
        return Agrees;
    }

    public override bool Install(string package)
    {
        Installed = File.ReadAllBytes(package);
        return true;
    }

    public override void Notify(string title, string text) => Notes.Add(text);

    /// <summary>What is said into the microphone; null has none.</summary>
    public float[]? Voice;

    public bool IsListening { get; private set; }

    public override Microphone Listen()
    {
        if (Voice is null) return base.Listen();
        IsListening = true;
        return new Plug(this, new(Voice));
    }

    sealed class Plug(FamilyDesk desk, RecordedMicrophone microphone) : Microphone
    {
        public override float[] Read() => desk.Voice is null ? throw new MicrophoneException("麦克风断开了，请插好后再试。") : microphone.Read();

        public override void Dispose() => desk.IsListening = false;
    }

    /// <summary>What stands before the camera; null has none.</summary>
    public Color? Sight;

    public bool IsLooking { get; private set; }

    public override bool HasCamera => Sight is not null;

    public override Camera OpenCamera()
    {
        IsLooking = true;
        return new Lens(this);
    }

    sealed class Lens(FamilyDesk desk) : Camera
    {
        public override SkiaSharp.SKImage Look() =>
            SkiaSharp.SKImage.FromEncodedData(Utilities.CreateTexture(640, 480, desk.Sight ?? throw new CameraException("It is gone.")).Png());

        public override void Dispose() => desk.IsLooking = false;
    }

    public override void Quit() => HasQuit = true;
}
