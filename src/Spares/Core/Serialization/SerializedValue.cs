using System.Numerics;
using Brakkel.Engine;

namespace Serialization;

/// <summary>A named value of one of several types. Each type has its own field.</summary>
public sealed class SerializedValue
{
    bool boolValue;
    int intValue;
    float floatValue;
    string? stringValue;
    Mortal? objectValue;
    Vector2 vector2Value;
    Vector3 vector3Value;

    public SerializedType parameterType;
    public string parameterName = "";

    static readonly Dictionary<Type, SerializedType> typeDict = new()
    {
        [typeof(bool)] = SerializedType.Boolean,
        [typeof(int)] = SerializedType.Integer,
        [typeof(float)] = SerializedType.Float,
        [typeof(string)] = SerializedType.String,
        [typeof(Mortal)] = SerializedType.ObjectReference,
        [typeof(Vector2)] = SerializedType.Vector2,
        [typeof(Vector3)] = SerializedType.Vector3,
        [typeof(Enum)] = SerializedType.Integer,
    };

    public SerializedValue() { }

    public SerializedValue(object value, string name) : this(value.GetType(), name) => Value = value;

    public SerializedValue(Type pType, string name)
    {
        SetParameterType(pType);
        parameterName = name;
    }

    /// <summary>Accepts only the exact types in `typeDict`, no classes derived from them.</summary>
    public void SetParameterType(Type pType) => parameterType = typeDict[pType];

    /// <summary>Null for a type that has no field. Setting the value does nothing then.</summary>
    public object? Value
    {
        get => parameterType switch
        {
            SerializedType.Boolean => boolValue,
            SerializedType.Integer => intValue,
            SerializedType.Float => floatValue,
            SerializedType.String => stringValue,
            SerializedType.ObjectReference => objectValue,
            SerializedType.Vector2 => vector2Value,
            SerializedType.Vector3 => vector3Value,
            _ => null,
        };
        set
        {
            switch (parameterType)
            {
                case SerializedType.Boolean: boolValue = (bool)value!; break;
                case SerializedType.Integer: intValue = (int)value!; break;
                case SerializedType.Float: floatValue = (float)value!; break;
                case SerializedType.String: stringValue = (string?)value; break;
                case SerializedType.ObjectReference: objectValue = (Mortal?)value; break;
                case SerializedType.Vector2: vector2Value = (Vector2)value!; break;
                case SerializedType.Vector3: vector3Value = (Vector3)value!; break;
            }
        }
    }
}
