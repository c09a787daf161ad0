using Kestova.Model;

namespace Kestova.Service;

/// <summary>Brings text messages to the person at this machine. Nothing else learns what they say.</summary>
public interface ITextMessages
{
    void Send(string phone, string text);
}

/// <summary>The lesson scenes. The version changes whenever one of them does.</summary>
public interface IContentSource
{
    string Version { get; }
    IReadOnlyCollection<string> Keys { get; }

    /// <summary>A scene's JSON, or null for an unknown key.</summary>
    byte[]? Scene(string key);

    /// <summary>What a lesson is called and teaches; null while nobody has written it.</summary>
    LessonWords? Lesson(int camp, int lesson) => null;

    /// <summary>The key of the part that tells a lesson's story.</summary>
    string Story(int camp, int lesson) => $"C{camp}_L{lesson:00}_V1";
}

/// <summary>Sounds that are made when somebody asks, such as "say/2/Good morning!.wav" at the pace of camp 2.</summary>
public interface IMediaSource
{
    /// <summary>A stream that can seek, or null for an unknown name.</summary>
    Stream? Open(string name);
}

public sealed class ServiceOptions
{
    /// <summary>Holds the database and, in "media", sounds and films.</summary>
    public required string DataFolder { get; init; }

    /// <summary>0 takes a free one.</summary>
    public int Port { get; init; }

    public required ITextMessages TextMessages { get; init; }
    public IContentSource? Content { get; init; }

    /// <summary>Asked before the media folder for what the lessons say.</summary>
    public IMediaSource? Media { get; init; }

    /// <summary>The folder of emoji pictures, named by their code points.</summary>
    public string? Pictures { get; init; }

    /// <summary>The folder of the ear's acoustic model.</summary>
    public string? Hearing { get; init; }

    /// <summary>Who may have speech judged; without an account nobody may.</summary>
    public SpeechAccount? Speech { get; init; }

    public SpeechTrial SpeechTrial { get; } = new();

    public string IvText { get; init; } = Wire.IvText;
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Hears of faults inside the service, never of what a request said.</summary>
    public Action<string> Log { get; init; } = _ => { };
}
